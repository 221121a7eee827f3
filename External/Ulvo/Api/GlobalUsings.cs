global using Api.App.Classes.PartsResponse;
global using Api.AppSystem.Classes;
global using Api.Serialization;
global using MemoryPack;
global using static Api.Serialization.DateText;
