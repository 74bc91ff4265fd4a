namespace Lumo.Managers;

/// <summary>What a pointer did in this frame.</summary>
/// <param name="button">A mouse button, or the number of a finger.</param>
/// <param name="delta">How far it moved since the last frame.</param>
internal readonly record struct PointerEventCacheData(int type, int button, Vector2 position, Vector2 delta, PointerPhase phase)
{
    public override string ToString() => $"type: {type}, button: {button}, position: {position}, delta: {delta}, phase: {phase}";
}
