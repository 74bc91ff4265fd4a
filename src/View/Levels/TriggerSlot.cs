namespace Lumo.View.Levels;

public sealed class TriggerSlot : LevelUISlot
{
    // Of two slots one sleeps, and must not remember what it was told.
    public override void SetSelected(bool selected)
    {
        if (animator is { IsActiveAndEnabled: true })
            base.SetSelected(selected);
    }
}
