namespace Lumo.Engine.Callbacks;

/// <summary>For events of a seed pack.</summary>
public record struct SeedPackCallbackParams(SeedPack seedPack);
