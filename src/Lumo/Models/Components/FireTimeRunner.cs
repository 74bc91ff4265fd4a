namespace Lumo.Models.Components;

/// <summary>Lets fire flicker in the battle's own time.</summary>
public sealed class FireTimeRunner() : ShaderFloatSetter("_FireTime")
{
    private float fireTime;

    public override void UpdateFrame(float deltaTime)
    {
        fireTime += deltaTime;
        base.UpdateFrame(deltaTime);
    }

    protected override float GetCurrentValue() => fireTime;
}
