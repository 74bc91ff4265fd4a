/*
 * Fills the screen with a hundred eyes at random places, each with its own angle, scale and
 * opening tick. Init makes the whole list once and gives it to the model; Update then only passes
 * on the timeout. On the one update where that is 30, it sets the Boss animator flag and shakes
 * the screen.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A hundred eyes open, the large ones first.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.nightmareDarkness)]
public class NightmareDarkness(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaEffectID.nightmareDarkness;

    /// <summary>It fades at the end, and the ground shakes.</summary>
    public const int FADE_TIME = 30;

    private const int EYE_COUNT = 100;
    private const int MAX_TRIES = 256;
    private const float EYE_RADIUS = 50;
    private const float SCREEN_RIGHT = 1020;
    private const float SCREEN_TOP = 600;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Position = Vector3.Zero;
        GenerateEyes(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelProperty("Timeout", entity.Timeout);
        if (entity.Timeout != FADE_TIME)
            return;
        entity.Level.SetModelAnimatorBool("Boss", true);
        entity.Level.ShakeScreen(0, 50, FADE_TIME);
    }

    public static void GenerateEyes(Entity entity)
    {
        List<NightmareEyeInfo> eyes = [];
        for (var i = 0; i < EYE_COUNT; i++)
        {
            // The scale falls from 1 at index 0 through 0.8 at 5 to 0.4 from 15 on. Large eyes are
            // placed first, while there is still room for them.
            var scale = 1 - 0.6f * MathF.Min(i / 15f, 1);
            var position = FindPlace(entity.RNG, eyes, scale);
            // Index 15 opens at 75 + 30 * 10 / 20 = 90 and index 63 at 105 + 30 * 37 / 74 = 120,
            // so the many small eyes follow each other closely.
            eyes.Add(new NightmareEyeInfo(position, entity.RNG.Next(0f, 360f), scale, GetInfoTimeByIndex(i)));
        }
        entity.SetModelProperty("Eyes", eyes);
    }

    /// <summary>The tick after which an eye opens.</summary>
    public static int GetInfoTimeByIndex(int index) => index switch
    {
        <= 0 or > 100 => 0,
        1 => 30,
        2 or 3 => 60,
        4 => 75,
        <= 25 => (int)MathF.Ceiling(75 + 30 * (index - 5) / 20f),
        _ => (int)MathF.Ceiling(105 + 30 * (index - 26) / 74f),
    };

    private static Vector3 FindPlace(RandomGenerator rng, List<NightmareEyeInfo> eyes, float scale)
    {
        var position = Vector3.Zero;
        for (var i = 0; i < MAX_TRIES; i++)
        {
            position = new Vector3(rng.Next(0f, SCREEN_RIGHT), 0, rng.Next(0f, SCREEN_TOP));
            // Two eyes of scale 1 need 100 between their centres, two of scale 0.4 only 40.
            if (!eyes.Exists(eye => Vector3.Distance(eye.position, position) < (eye.scale + scale) * EYE_RADIUS))
                return position;
        }
        // After 256 misses the last place is taken although it overlaps, so the list still gets
        // its hundred eyes.
        Log.LogWarning("Limit reached while generating eyes on nightmare darkness.");
        return position;
    }
}
