namespace Lumo.Engine.Callbacks;

/// <summary>For events of an entity.</summary>
public record struct EntityCallbackParams(Entity entity);
