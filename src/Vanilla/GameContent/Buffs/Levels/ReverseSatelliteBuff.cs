namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The world stands on its head while a satellite flies.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.reverseSatellite)]
public class ReverseSatelliteBuff : BuffDefinition
{
    public const int MAX_TIMEOUT = 30;
    public const float MAX_ROTATION = 180;

    public static readonly VanillaBuffPropertyMeta<float> PROP_CAMERA_ROTATION = new("CameraRotation");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public ReverseSatelliteBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(LogicLevelProps.CAMERA_ROTATION, NumberOperator.Add, PROP_CAMERA_ROTATION, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.Level.PlaySound(VanillaSoundID.boon);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var time = buff.GetProperty(PROP_TIME) + 1;
        buff.SetProperty(PROP_TIME, time);
        var remaining = buff.Level.EntityExists(VanillaEnemyID.reverseSatellite) ? MAX_TIMEOUT : buff.GetProperty(PROP_TIMEOUT) - 1;
        buff.SetProperty(PROP_TIMEOUT, remaining);
        buff.SetProperty(PROP_CAMERA_ROTATION, Transitions.EaseInAndOut(Math.Min(time, remaining) / (float)MAX_TIMEOUT) * MAX_ROTATION);
        if (remaining < 1)
            buff.Remove();
    }
}
