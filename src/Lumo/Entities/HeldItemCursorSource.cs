namespace Lumo.Entities;

/// <summary>Hides the cursor while the player holds something in its place.</summary>
public sealed class HeldItemCursorSource(ILevelViewOwner levelController) : CursorSource
{
    public override CursorType CursorType => CursorType.Empty;
    public override int Priority => -100;
    public override bool IsValid() => levelController.Exists();
}
