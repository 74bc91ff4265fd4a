namespace Lumo.Models.Components;

/// <summary>Lets the pattern of a boss's shield wander.</summary>
public sealed class WitherModel : ModelComponent
{
    /// <summary>For each tick.</summary>
    public Vector2 armorOffsetSpeed = new(0.03f, 0.01f);

    public override void UpdateLogic()
    {
        if (Model is null)
            return;
        var offset = Model.GetProperty<Vector2>(WitherArmor.OFFSET) + armorOffsetSpeed;
        Model.SetProperty(WitherArmor.OFFSET, new Vector2(offset.X % 1, offset.Y % 1));
    }
}
