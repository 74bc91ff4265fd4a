namespace Lumo.Logic.Options;

/// <summary>The dialog was opened on the world map.</summary>
public interface IOptionContextMap : IOptionContext;
