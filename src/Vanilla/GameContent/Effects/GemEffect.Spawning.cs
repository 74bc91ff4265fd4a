/*
 * Splits an amount of money into gem entities and pays out what is too small for a gem.
 * SpawnGemEffects chooses the types and calls SpawnGemEffect for each, which takes model, sound
 * and worth from the three tables and registers the worth as delayed money under the gem. Update
 * removes that entry when the gem reaches its last phase. A new gem type needs an entry in all
 * three tables.
 */
namespace Lumo.Vanilla.GameContent.Effects;

// Turns a sum into gems, the most valuable first, and throws them up in a fan.
public partial class GemEffect
{
    public enum GemType
    {
        Emerald,
        Ruby,
        Diamond,
    }

    public static readonly OrderedDictionary<GemType, int> gemMoneyDict = new()
    {
        [GemType.Emerald] = 10,
        [GemType.Ruby] = 50,
        [GemType.Diamond] = 1000,
    };

    public static readonly OrderedDictionary<GemType, NamespaceID> gemSoundDict = new()
    {
        [GemType.Emerald] = VanillaSoundID.coin,
        [GemType.Ruby] = VanillaSoundID.coin,
        [GemType.Diamond] = VanillaSoundID.diamond,
    };

    public static readonly OrderedDictionary<GemType, NamespaceID> gemModelDict = new()
    {
        [GemType.Emerald] = VanillaModelID.emerald,
        [GemType.Ruby] = VanillaModelID.ruby,
        [GemType.Diamond] = VanillaModelID.diamond,
    };

    private const float FAN_SPEED = 10;

    public static Entity[] SpawnGemEffects(LevelEngine level, int money, Vector3 position, Entity? spawner, bool mute, int timeout)
    {
        var types = new List<GemType>();
        foreach (var (type, value) in gemMoneyDict.OrderByDescending(static pair => pair.Value))
        {
            // Takes this gem as often as it fits: 1175 gives one Diamond, three Rubies and two
            // Emeralds and leaves 5. Zero or less gives no gems.
            for (; money >= value; money -= value)
                types.Add(type);
        }

        var gems = new List<Entity>();
        // The extra one in the divisor keeps the gems off the horizontal: three gems are 180 / 4 =
        // 45 degrees apart and fly at -45, 0 and 45 degrees from straight up.
        var anglePerGem = 180 / (types.Count + 1);
        for (var i = 0; i < types.Count; i++)
        {
            if (SpawnGemEffect(level, types[i], position, spawner, mute, timeout) is not { } gem)
                continue;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(anglePerGem * (i + 1) - 90));
            gem.Velocity = FAN_SPEED * new Vector3(-sin, cos, 0);
            gems.Add(gem);
        }

        // The rest below the smallest gem, 5 in the case of 1175, is added at once without an
        // effect.
        if (money > 0)
            level.AddMoney(money);
        return [.. gems];
    }

    public static Entity? SpawnGemEffect(LevelEngine level, GemType type, Vector3 position, Entity? spawner, bool mute, int timeout)
    {
        if (level.Spawn(VanillaEffectID.gemEffect, position, spawner) is not { } gem)
            return null;
        gem.ChangeModel(gemModelDict[type]);
        // The caller's timeout is only the drifting time; MIN_TIMEOUT on top of it leaves Update
        // its full flight and vanishing phases.
        gem.Timeout = timeout + MIN_TIMEOUT;
        if (!mute)
            gem.PlaySound(gemSoundDict[type]);
        level.ShowMoney();
        level.AddDelayedMoney(gem, gemMoneyDict[type]);
        return gem;
    }
}
