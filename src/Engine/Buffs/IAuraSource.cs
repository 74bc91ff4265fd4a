namespace Lumo.Engine.Buffs;

/// <summary>Owns auras.</summary>
public interface IAuraSource : ILevelObject;
