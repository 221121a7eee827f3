namespace Api.AppSystem.Classes;

public interface IClasses;

public interface IClassesRequest : IClasses;

public interface IClassesResponse : IClasses;
