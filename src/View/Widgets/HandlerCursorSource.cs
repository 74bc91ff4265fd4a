using Lumo.Platform.Scenes;

namespace Lumo.View.Widgets;

/// <summary>Asks for a cursor as long as its target is seen.</summary>
public sealed class HandlerCursorSource(SceneObject target, int priority, CursorType type) : CursorSource
{
    public override CursorType CursorType => type;
    public override int Priority => priority;
    public override bool IsValid() => target is { IsDestroyed: false, IsActive: true };
}
