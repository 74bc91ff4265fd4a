/*
 * Helpers on entities for sounds, sides, the hit flash, mirroring and animation. The sound methods
 * all end in the level's PlaySound at the entity's position, and the side checks all rest on
 * IsFriendlyFaction, which compares a faction with the level's left one.
 */
namespace Lumo.Logic.Entities;

public static partial class LogicEntityExt
{
    public static void PlaySound(this Entity entity, NamespaceID soundID, float pitch = 1, float volume = 1) =>
        entity.Level.PlaySound(soundID, entity.Position, pitch, volume);

    /// <summary>
    /// Only null is skipped here; PlayDeathSound also tests the identifier with IsValid.
    /// </summary>
    public static void PlaySoundIfNotNull(this Entity entity, NamespaceID? soundID, float pitch = 1, float volume = 1)
    {
        if (soundID is not null)
            entity.PlaySound(soundID, pitch, volume);
    }

    /// <summary>
    /// The entity's cry pitch is a factor: 1.2 with a multiplier of 0.5 plays at 0.6.
    /// </summary>
    public static void PlayCrySound(this Entity entity, NamespaceID soundID, float pitchMultiplier = 1, float volume = 1) =>
        entity.PlaySound(soundID, entity.GetCryPitch() * pitchMultiplier, volume);

    public static void PlayDeathSound(this Entity entity)
    {
        if (entity.GetDeathSound() is { } sound && NamespaceID.IsValid(sound))
            entity.PlayCrySound(sound);
    }

    /// <summary>Whether the faction is on the player's side.</summary>
    public static bool IsFriendlyFaction(this LevelEngine level, int faction) => EngineEntityExt.IsFriendly(faction, level.Option.LeftFaction);
    /// <summary>
    /// The exact opposite of friendly, so a faction is one or the other and there is no neutral
    /// answer.
    /// </summary>
    public static bool IsHostileFaction(this LevelEngine level, int faction) => !level.IsFriendlyFaction(faction);
    public static bool IsFriendlyEntity(this Entity entity) => entity.Level.IsFriendlyFaction(entity.GetFaction());
    public static bool IsHostileEntity(this Entity entity) => entity.Level.IsHostileFaction(entity.GetFaction());

    /// <summary>
    /// A range test that relies on the numeric order of EntityTypes: a type numbered between PLANT
    /// and BOSS counts as vulnerable.
    /// </summary>
    public static bool IsVulnerableEntity(this Entity entity) => entity.Type is >= EntityTypes.PLANT and <= EntityTypes.BOSS;

    /// <summary>An enemy that the player still has to deal with.</summary>
    public static bool IsAliveEnemy(this Entity entity) =>
        entity.Type == EntityTypes.ENEMY
        && (!entity.IsDead || entity.AssumeAlive())
        && !entity.IsNotActiveEnemy()
        && entity.IsHostileEntity();

    /// <summary>Flashes for a moment, as after a hit.</summary>
    public static void DamageBlink(this Entity? entity)
    {
        // One flash at a time: a hit during a flash neither stacks a second buff nor restarts the
        // timeout.
        if (entity is not null && !entity.HasBuff<DamageColorBuff>())
            entity.AddBuff<DamageColorBuff>();
    }

    /// <summary>The column as seen by an entity that looks the other way.</summary>
    public static int GetMirroredColumn(this Entity entity, int column, bool whenFaceRight) =>
        whenFaceRight != entity.IsFacingLeft() ? column : entity.Level.GetMaxColumnCount() - 1 - column;

    /// <summary>
    /// The value stays when the entity faces the way named by whenFaceRight; otherwise it is
    /// reflected about the lawn's centre, so with the centre at 500, 300 becomes 700.
    /// </summary>
    public static float GetMirroredX(this Entity entity, float x, bool whenFaceRight) =>
        whenFaceRight != entity.IsFacingLeft() ? x : entity.Level.GetLawnCenterX() * 2 - x;

    /// <summary>
    /// Does nothing for a definition without such a behaviour.
    /// </summary>
    public static void UpdateAnimationParameters(this Entity entity, int state) =>
        entity.Definition.GetBehaviour<IEnemyAnimationBehaviour>()?.UpdateAnimationParameters(entity, state);
}
