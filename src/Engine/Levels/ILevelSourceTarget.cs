namespace Lumo.Engine.Levels;

/// <summary>Something that a source reference can name.</summary>
public interface ILevelSourceTarget;
