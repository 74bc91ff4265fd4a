namespace Lumo.Entities;

/// <summary>Asks for a cursor while the pointer is over an entity.</summary>
public sealed class EntityCursorSource(EntityController target, CursorType type, int priority) : CursorSource
{
    public override CursorType CursorType => type;
    public override int Priority => priority;
    public override bool IsValid() => target is { IsActiveAndEnabled: true };
}
