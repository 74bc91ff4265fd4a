/*
 * Gives its bearer a metal shell and turns knives away before they hit. The callback hands the
 * knife to the bearer's faction, lets DeflectKnife mirror its velocity, and cancels the hit.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

/// <summary>A steel skin, off which knives bounce.</summary>
[AutoBuffDefinition(VanillaBuffNames.Boss.frankensteinSteel)]
public class FrankensteinSteelBuff : BuffDefinition
{
    private const float LINE_LENGTH = 100;

    public FrankensteinSteelBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new NamespaceIDModifier(EngineEntityProps.SHELL, SetOperator.Set, VanillaShellID.metal, 0));
        AddTrigger(VanillaLevelCallbacks.PRE_PROJECTILE_HIT, PreProjectileHit, 0, VanillaProjectileID.knife);
    }

    private static void PreProjectileHit(VanillaLevelCallbacks.PreProjectileHitParams param, CallbackResult result)
    {
        var (knife, boss) = (param.hit.Projectile, param.hit.Other);
        // The trigger is filtered by projectile, not by target, so other targets must be let go
        // here.
        if (!boss.HasBuff<FrankensteinSteelBuff>())
            return;
        knife.SetFaction(boss.GetFaction());
        DeflectKnife(boss, knife);
        knife.PlaySound(VanillaSoundID.shieldHit);
        result.SetFinalValue(false);
    }

    /// <summary>Throws a knife back off the side that it comes from.</summary>
    public static void DeflectKnife(Entity boss, Entity knife)
    {
        var velocity = knife.Velocity;
        var direction = new Vector2(velocity.X, velocity.Z).Normalized;
        // The line starts 100 behind the knife, so a side it has already passed into can still be
        // found.
        var start = new Vector2(knife.Position.X, knife.Position.Z) - direction * LINE_LENGTH;
        var center = new Vector2(boss.Position.X, boss.Position.Z);
        // These 2D vectors lie on the ground: their Y holds the world's Z.
        var half = new Vector2(boss.GetScaledSize().X, boss.GetScaledSize().Z) / 2;
        var toCenter = center - new Vector2(knife.Position.X, knife.Position.Z);

        // A side is hit when the knife flies towards it and its line crosses it; the ends win over the long sides.
        if (direction.X != 0 && MathF.Sign(direction.X) * toCenter.X >= 0)
        {
            // Distance along the line to the near side. With the boss at 0, half.X 40 and a knife
            // at X -50 flying right, start is -150 and time 110, within 200, so X speed 10 becomes
            // -10.
            var time = (center.X - MathF.Sign(direction.X) * half.X - start.X) / direction.X;
            if (IsOnLine(time) && MathF.Abs(start.Y + direction.Y * time - center.Y) <= half.Y)
            {
                knife.Velocity = velocity with { X = -velocity.X };
                return;
            }
        }

        if (direction.Y != 0 && MathF.Sign(direction.Y) * toCenter.Y >= 0)
        {
            // The same for the sides along Z. If this misses too, the velocity stays as it was.
            var time = (center.Y - MathF.Sign(direction.Y) * half.Y - start.Y) / direction.Y;
            if (IsOnLine(time) && MathF.Abs(start.X + direction.X * time - center.X) <= half.X)
                knife.Velocity = velocity with { Z = -velocity.Z };
        }
    }

    private static bool IsOnLine(float time) => time is >= 0 and <= LINE_LENGTH * 2;
}
