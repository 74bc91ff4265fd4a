/*
 * A lobbing contraption whose next shot is either ordinary or gravel, as told by a flag stored on
 * the entity. OnThrownTimeout rolls the flag, UpdateLogic shows it on the model, and
 * PreModifyShootParameters reads it when the shot is made up. The roll is therefore made ahead of
 * the throw, and the model and the shot agree.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>Throws over everything in front of it, one time in four a handful of gravel into the face.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.gravelpult)]
public class Gravelpult(string nsp, string name) : CatapultBehaviour(nsp, name)
{
    public const int GRAVEL_CHANCE_PERCENTAGE = 25;
    public static readonly VanillaEntityPropertyMeta<bool> PROP_THROWS_GRAVEL = new("throws_gravel");

    private const float GRAVEL_DAMAGE_MULTIPLIER = 2;

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        CatapultUpdate(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        UpdateAnimation(entity);
        entity.SetModelProperty("ThrowsGravel", ThrowsGravel(entity));
    }

    protected override void OnThrownTimeout(Entity entity)
    {
        base.OnThrownTimeout(entity);
        // Next(100) yields 0 to 99, so 25 of the 100 values pass.
        SetThrowsGravel(entity, entity.RNG.Next(100) < GRAVEL_CHANCE_PERCENTAGE);
    }

    protected override void PreModifyShootParameters(Entity entity, ref ShootParams param)
    {
        base.PreModifyShootParameters(entity, ref param);
        if (ThrowsGravel(entity))
            MakeGravel(ref param);
        // Outside the if on purpose: ordinary shots ignore shields as well as gravel.
        param.spawnParam.SetProperty(VanillaProjectileProps.IGNORE_SHIELDS, true);
    }

    /// <summary>
    /// Gravelpult_Evoke uses this too. It multiplies the damage already in param, so a second call
    /// on the same param would give four times the damage, not two.
    /// </summary>
    internal static void MakeGravel(ref ShootParams param)
    {
        param.damage *= GRAVEL_DAMAGE_MULTIPLIER;
        param.projectileID = VanillaProjectileID.gravel;
    }

    public static bool ThrowsGravel(Entity entity) => entity.GetBehaviourField(PROP_THROWS_GRAVEL);
    public static void SetThrowsGravel(Entity entity, bool value) => entity.SetBehaviourField(PROP_THROWS_GRAVEL, value);
}
