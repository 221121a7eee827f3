namespace Api.AppSystem.Classes;

public abstract class AnClassesResponse : IClassesResponse
{
    public CommonResponseParam? CommonResponseParam { get; set; }
}
