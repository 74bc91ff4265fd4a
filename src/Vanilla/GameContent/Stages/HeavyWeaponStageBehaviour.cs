namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Keeps the gun on its rails, as long as it has lives. Starshards stand for them.</summary>
public partial class HeavyWeaponStageBehaviour : StageBehaviour
{
    public const string PROP_REGION = "heavy_weapon_stage";

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<EntityID> PROP_SNIPENSER_REFERENCE = new("snipenser_reference");

    private const int LIVES = 2;

    // It is short, and the gun is needed soon.
    private const int TIP_TIME = 150;

    public HeavyWeaponStageBehaviour(StageDefinition stageDef) : base(stageDef)
    {
        AddModifier(new NamespaceIDModifier(LogicLevelProps.STARSHARD_DISABLE_ID, SetOperator.Set, VanillaBlueprintErrors.locked, 0));
        AddModifier(new SpriteReferenceModifier(LogicAreaProps.STARSHARD_ICON, SetOperator.Set, VanillaSprites.snipenserLife));
        stageDef.AddTrigger(
            VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, (param, result) => PreSnipenserTakeDamage(param.input.Entity, result), 0,
            CallbackFilter.Of(EntityTypes.PLANT));
        stageDef.AddTrigger(
            LevelCallbacks.POST_ENTITY_DEATH, (param, _) => PostSnipenserDeath(param.entity), 0, CallbackFilter.Of(EntityTypes.PLANT));
    }

    public override void Start(LevelEngine level)
    {
        base.Start(level);
        level.SetPickaxeActive(false);
        level.SetTriggerActive(false);
        level.SetStarshardCount(LIVES);
        level.SetStarshardSlotCount(LIVES);
        ShowTip(level);
        RespawnSnipenser(level);
    }

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        if (level.CurrentWave < 1)
            return;
        var snipenser = GetSnipenserReference(level)?.GetEntity(level);
        if (!snipenser.ExistsAndAlive())
        {
            if (level.GetStarshardCount() < 1)
            {
                level.GameOver(GameOverTypes.NO_ENEMY, null, VanillaStrings.DEATH_MESSAGE_SNIPENSER_LOST);
                return;
            }

            snipenser = RespawnSnipenser(level);
            level.AddStarshardCount(-1);
        }

        // A gun in the enemy's hands does not stay there for long.
        if (snipenser.ExistsAndAlive() && !snipenser.IsFriendly(level.Option.LeftFaction))
            snipenser.Die(new DamageEffectList(VanillaDamageEffects.INSTA_KILL), (Entity?)null);
    }

    public static void ShowTip(LevelEngine level)
    {
        var isTouch = Global.Input.GetActivePointerType() == PointerTypes.TOUCH;
        level.ShowTip(isTouch ? VanillaStrings.ADVICE_HEAVY_WEAPON_TOUCH : VanillaStrings.ADVICE_HEAVY_WEAPON_MOUSE, TIP_TIME);
    }

    public static EntityID? GetSnipenserReference(LevelEngine level) => level.GetProperty(PROP_SNIPENSER_REFERENCE);
    public static void SetSnipenserReference(LevelEngine level, EntityID? value) => level.SetProperty(PROP_SNIPENSER_REFERENCE, value);
}
