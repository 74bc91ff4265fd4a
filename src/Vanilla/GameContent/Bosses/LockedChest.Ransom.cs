namespace Lumo.Vanilla.GameContent.Bosses;

public partial class LockedChest
{
    public const float HYPERBEAM_SCALE = 1;
    public const float EXPLOSIVE_SOUL_MULTIPLIER = 1;

    private const string CONTEXT_LOCKED_CHEST_MESSAGE = "locked_chest_message";

    private static readonly PayToWinAction[] payToWinActionPool = [new FiveSmashesAction(), new HyperbeamAction(), new FourSoulsAction()];

    /// <summary>What happens to those who do not pay.</summary>
    public abstract class PayToWinAction(string nameKey)
    {
        public string NameKey { get; } = nameKey;
        public abstract bool CanUse(Entity chest);
        public abstract void Use(Entity chest);
    }

    public class FiveSmashesAction() : PayToWinAction(NAME)
    {
        private const string NAME = "终极重压";

        public override bool CanUse(Entity chest) => CanSwitchToFiveSmashesState(chest);
        public override void Use(Entity chest) => stateMachine.StartState(chest, STATE_FIVE_SMASHES);
    }

    public class HyperbeamAction() : PayToWinAction(NAME)
    {
        private const string NAME = "超能光束";

        public override bool CanUse(Entity chest) => CanSwitchToHyperbeamState(chest);
        public override void Use(Entity chest) => JumpTo(chest, GetStateJumpTarget(chest, STATE_HYPERBEAM), STATE_HYPERBEAM);
    }

    public class FourSoulsAction() : PayToWinAction(NAME)
    {
        private const string NAME = "爆破四魂";

        public override bool CanUse(Entity chest) => CanSwitchToFourSoulsState(chest);
        public override void Use(Entity chest) => stateMachine.StartState(chest, STATE_FOUR_SOULS);
    }

    public static bool CanSwitchToFiveSmashesState(Entity chest) => HasAnyEnemy(chest);
    public static bool CanSwitchToHyperbeamState(Entity chest) => HasAnyEnemy(chest);
    public static bool CanSwitchToFourSoulsState(Entity chest) => HasAnyEnemy(chest);

    public static PayToWinAction? GetRandomPayToWinAction(Entity chest)
    {
        var usable = payToWinActionPool.Where(action => action.CanUse(chest)).ToArray();
        return usable.Length > 0 ? usable.Random(chest.RNG) : null;
    }

    /// <summary>Stops the game and asks for money.</summary>
    public class PayToWinState() : HoppingState(STATE_PAY_TO_WIN, [], DemandRansom)
    {
        public const int MONEY_COST = 2000;
        public const int RANSOM_OPTION_MONEY = 0;
        public const int RANSOM_OPTION_STARSHARD = 1;
        public const int RANSOM_OPTION_REJECT = 2;

        private const int PAUSE_LEVEL = 100;
        private const string TITLE = "勒索弹窗";
        private const string DEMAND = "立刻给我{0}或{1}，否则我就要发动我的终极绝招“{2}”了！";
        private const string GEMS = "{0}宝石";
        private const string STARSHARDS = "{0}星之碎片";
        private const string PAY = "支付{0}";
        private const string REJECT = "拒绝";

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            UpdateFlipX(entity);
            SetEmote(entity, EMOTE_EMERALD);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetEmote(entity, EMOTE_NONE);
        }

        private static void DemandRansom(Entity entity)
        {
            if (GetRandomPayToWinAction(entity) is not { } action)
            {
                stateMachine.StartState(entity, STATE_IDLE);
                return;
            }

            var level = entity.Level;
            level.PauseGame(PAUSE_LEVEL);
            var options = new List<int>();
            FillRansomOptionList(entity, options);
            var demand = GetText(DEMAND, GetMoneyText(), GetStarshardText(entity), GetText(action.NameKey));
            level.ShowDialog(GetText(TITLE), demand, [.. options.Select(option => GetRansomOptionName(entity, option))], index =>
            {
                Answer(entity, options[index], action);
                level.ResumeGameDelayed(PAUSE_LEVEL);
            });
        }

        public static void FillRansomOptionList(Entity chest, List<int> results)
        {
            if (chest.Level.GetMoney() >= MONEY_COST)
                results.Add(RANSOM_OPTION_MONEY);
            if (chest.Level.GetStarshardCount() >= chest.Level.GetLockedChestRequiredStarshards())
                results.Add(RANSOM_OPTION_STARSHARD);
            results.Add(RANSOM_OPTION_REJECT);
        }

        public static string GetRansomOptionName(Entity chest, int option) => option switch
        {
            RANSOM_OPTION_MONEY => GetText(PAY, GetMoneyText()),
            RANSOM_OPTION_STARSHARD => GetText(PAY, GetStarshardText(chest)),
            _ => GetText(REJECT),
        };

        private static void Answer(Entity chest, int option, PayToWinAction action)
        {
            switch (option)
            {
                case RANSOM_OPTION_MONEY:
                    chest.Level.AddMoney(-MONEY_COST);
                    chest.PlaySound(VanillaSoundID.cashRegister);
                    stateMachine.StartState(chest, STATE_IDLE);
                    break;
                case RANSOM_OPTION_STARSHARD:
                    chest.Level.AddStarshardCount(-chest.Level.GetLockedChestRequiredStarshards());
                    chest.PlaySound(VanillaSoundID.starshardUse);
                    stateMachine.StartState(chest, STATE_IDLE);
                    break;
                default:
                    action.Use(chest);
                    chest.PlaySound(VanillaSoundID.lockedChestGiggles);
                    break;
            }
        }

        private static string GetMoneyText() => GetPlural(GEMS, MONEY_COST);
        private static string GetStarshardText(Entity chest) => GetPlural(STARSHARDS, chest.Level.GetLockedChestRequiredStarshards());

        private static string GetText(string key, params object[] args) =>
            Global.Localization.GetTextParticular(key, CONTEXT_LOCKED_CHEST_MESSAGE, args);
        private static string GetPlural(string key, int count) =>
            Global.Localization.GetTextPluralParticular(key, key, count, CONTEXT_LOCKED_CHEST_MESSAGE, count);
    }

    public class HyperbeamState() : ShakeState(STATE_HYPERBEAM, ANIMATION_STATE_OPEN_CHEST, 0.5f,
    [
        new(SUBSTATE_OPEN) { Time = 15, Sound = VanillaSoundID.chestOpen },
        new(SUBSTATE_FIRE)
        {
            Start = static chest => FireLaser(chest),
            Update = HoldLaser,
            Goal = static chest => GetLaser(chest) is null,
            Then = static chest =>
            {
                SetStateTargetID(chest, null);
                Stun(chest, STUN_SECONDS);
            },
        },
    ])
    {
        public const int SUBSTATE_OPEN = 1;
        public const int SUBSTATE_FIRE = 2;

        private const float STUN_SECONDS = 10;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            UpdateFlipX(entity);
        }

        // Until it fades.
        private static Entity? GetLaser(Entity chest)
        {
            var beam = GetStateTarget(chest);
            return beam?.IsEntityOf(VanillaEffectID.masterSpark) == true && !MasterSpark.IsShrinking(beam) ? beam : null;
        }

        private static void HoldLaser(Entity chest)
        {
            if (GetLaser(chest) is not { } beam)
                return;
            beam.Position = GetLaserPosition(chest);
            beam.SetFlipX(chest.IsFacingLeft());
            beam.SetFaction(chest.GetFaction());
        }

        public static Vector3 GetLaserPosition(Entity chest)
        {
            var offset = chest.GetShotOffset();
            return chest.Position + offset with { X = offset.X * chest.GetFacingX() };
        }

        public static Entity? FireLaser(Entity chest)
        {
            var param = chest.GetSpawnParams();
            param.SetProperty(EngineEntityProps.FLIP_X, chest.IsFacingLeft());
            param.SetProperty(EngineEntityProps.DISPLAY_SCALE, Vector3.One * HYPERBEAM_SCALE);
            param.SetProperty(EngineEntityProps.SCALE, Vector3.One * HYPERBEAM_SCALE);
            if (chest.Spawn(VanillaEffectID.masterSpark, GetLaserPosition(chest), param) is not { } beam)
                return null;
            SetStateTargetID(chest, new EntityID(beam));
            beam.SetParent(chest);
            return beam;
        }
    }

    public class FourSoulsState() : ShakeState(STATE_FOUR_SOULS, ANIMATION_STATE_OPEN_CHEST, 0.5f,
    [
        new(SUBSTATE_OPEN) { Time = 15, Sound = VanillaSoundID.chestOpen },
        new(SUBSTATE_FIRED)
        {
            Time = 30,
            Sound = VanillaSoundID.nyaightmareScream,
            Start = static chest =>
            {
                ShootSouls(chest);
                chest.PlaySound(VanillaSoundID.fireCharge);
            },
        },
        new(SUBSTATE_CLOSE) { Time = 15 },
    ])
    {
        public const int SUBSTATE_OPEN = 1;
        public const int SUBSTATE_FIRED = 2;
        public const int SUBSTATE_CLOSE = 3;

        private const int SOULS_SHOT = 4;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            UpdateFlipX(entity);
        }

        /// <summary>They leave backwards, and turn.</summary>
        public static void ShootSouls(Entity chest)
        {
            for (var i = 0; i < SOULS_SHOT; i++)
            {
                var (r1, r2) = (chest.RNG.NextFloat(), chest.RNG.NextFloat());
                var param = chest.GetShootParams();
                param.projectileID = VanillaProjectileID.explosiveSoul;
                param.velocity = new Vector3((10 + 10 * r1) * -chest.GetFacingX(), 0, -4 + 8 * r2);
                param.damage = chest.GetDamage() * EXPLOSIVE_SOUL_MULTIPLIER;
                param.spawnParam.SetProperty(EngineEntityProps.FLIP_X, chest.IsFacingLeft());
                chest.ShootProjectile(param);
            }
        }
    }
}
