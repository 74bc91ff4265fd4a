/*
 * Plays single sounds through the SoundManager and runs the looping ones. loopSounds says which
 * entities want a sound, playingLoopSounds which sounds were started; they are separate so that a
 * sound nobody wants any more can still fade out. In each frame FollowEntities first drops
 * entities that are gone, starts what is wanted and moves it, then Fade makes each playing sound
 * louder or quieter and stops an unwanted one at silence. Only the wishes are saved, and the
 * playing list builds up again from them.
 */
namespace Lumo.Levels.Components;

/// <summary>The sounds of the level. A looping one is heard where somebody is who wants it, as long as the game runs.</summary>
public sealed class SoundComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), ISoundComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "sound");

    // Who came first is followed.
    private readonly OrderedDictionary<NamespaceID, List<long>> loopSounds = [];
    /// <summary>
    /// Sounds started and not yet stopped, including those that are fading out.
    /// </summary>
    private readonly List<NamespaceID> playingLoopSounds = [];
    /// <summary>
    /// A reused copy of the keys, since FollowEntities removes entries from loopSounds while they
    /// are walked through.
    /// </summary>
    private readonly List<NamespaceID> loopSoundBuffer = [];

    public void PlaySound(NamespaceID soundID, Vector3 position, float pitch = 1, float volume = 1) =>
        Main.SoundManager.Play(soundID, Controller.LawnToTrans(position), pitch, 1)?.Volume = volume;

    public void PlaySound(NamespaceID soundID, float pitch = 1, float volume = 1) =>
        Main.SoundManager.Play(soundID, Vector3.Zero, pitch, 0)?.Volume = volume;

    public void StopAllLoopSounds()
    {
        foreach (var id in playingLoopSounds)
            Main.SoundManager.StopLoopSound(id);
        playingLoopSounds.Clear();
        // The wishes go too, or the next frame of a running game would start the sounds again.
        loopSounds.Clear();
    }

    public bool IsPlayingSound(NamespaceID soundID) => Main.SoundManager.IsPlaying(soundID);
    public bool IsPlayingLoopSound(NamespaceID soundID) => playingLoopSounds.Contains(soundID);
    public bool HasLoopSoundEntity(NamespaceID soundID, long entityID) => loopSounds.TryGetValue(soundID, out var entities) && entities.Contains(entityID);

    /// <summary>
    /// False when the entity wanted the sound already. New ones go to the end, and the order
    /// counts: the sound is placed at the first.
    /// </summary>
    public bool AddLoopSoundEntity(NamespaceID soundID, long entityID)
    {
        if (!loopSounds.TryGetValue(soundID, out var entities))
            loopSounds.Add(soundID, entities = []);
        if (entities.Contains(entityID))
            return false;
        entities.Add(entityID);
        return true;
    }

    public bool RemoveLoopSoundEntity(NamespaceID soundID, long entityID)
    {
        if (!loopSounds.TryGetValue(soundID, out var entities) || !entities.Remove(entityID))
            return false;
        // An empty list must not stay, because HasLoopSoundEntities asks only whether the key is
        // there.
        if (entities.Count == 0)
            loopSounds.Remove(soundID);
        return true;
    }

    public bool HasLoopSoundEntities(NamespaceID soundID) => loopSounds.ContainsKey(soundID);
    public NamespaceID[] GetLoopSounds() => [.. loopSounds.Keys];

    public void PlayLoopSound(NamespaceID id)
    {
        Main.SoundManager.PlayLoopSound(id);
        playingLoopSounds.Add(id);
    }

    public void StopLoopSound(NamespaceID id)
    {
        Main.SoundManager.StopLoopSound(id);
        playingLoopSounds.Remove(id);
    }

    public void SetLoopSoundPosition(NamespaceID id, Vector3 position) => Main.SoundManager.SetLoopSoundPosition(id, Controller.LawnToTrans(position));
    public float GetLoopSoundIntensity(NamespaceID id) => Main.SoundManager.GetLoopSoundIntensity(id);
    public void SetLoopSoundIntensity(NamespaceID id, float intensity) => Main.SoundManager.SetLoopSoundIntensity(id, intensity);

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        loopSoundBuffer.Clear();
        loopSoundBuffer.AddRange(loopSounds.Keys);
        foreach (var id in loopSoundBuffer)
            FollowEntities(id);
        // Stopped ones leave the list.
        for (var i = playingLoopSounds.Count - 1; i >= 0; i--)
            Fade(playingLoopSounds[i], deltaTime);
    }

    public override ISerializableLevelComponent ToSerializable() => new SerializableSoundComponent
    {
        loopSounds = [.. loopSounds.Select(static sound => new SerializableLoopSoundItem { id = sound.Key, entities = [.. sound.Value] })],
    };

    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is not SerializableSoundComponent saved)
            return;
        loopSounds.Clear();
        foreach (var item in saved.loopSounds ?? [])
        {
            // Items without a valid ID are skipped. A missing entity list becomes an empty one,
            // and the next frame removes that sound again.
            if (item is not null && NamespaceID.IsValid(item.id))
                loopSounds.Add(item.id, [.. item.entities ?? []]);
        }
    }

    private void FollowEntities(NamespaceID id)
    {
        var entities = loopSounds[id];
        // Backwards, so that RemoveAt does not shift entries still to be checked; those that
        // remain keep their order.
        for (var i = entities.Count - 1; i >= 0; i--)
        {
            if (Level.FindEntityByID(entities[i])?.Exists() != true)
                entities.RemoveAt(i);
        }
        if (entities.Count == 0)
        {
            loopSounds.Remove(id);
            return;
        }
        // The clean-up above happens even while the game does not run; only starting and moving
        // the sound wait.
        if (!Controller.IsGameRunning())
            return;
        if (!playingLoopSounds.Contains(id))
            PlayLoopSound(id);
        // The first entity is there: the list is not empty, and the loop above has just found each
        // one left in it.
        SetLoopSoundPosition(id, Level.FindEntityByID(entities[0])!.Position);
    }

    private void Fade(NamespaceID id, float deltaTime)
    {
        // While the game does not run, wanted sounds fade out as well. Their wishes stay, so
        // FollowEntities can start them again afterwards.
        var isWanted = HasLoopSoundEntities(id) && Controller.IsGameRunning();
        var meta = Main.ResourceManager.GetSoundMeta(id);
        // Speeds are intensity per second, 1 if the sound has no meta. From 0.5, a fade-out speed
        // of 2 over 0.1 seconds leads to 0.3.
        var rate = isWanted ? meta?.loopFadeInSpeed ?? 1 : -(meta?.loopFadeOutSpeed ?? 1);
        var intensity = Math.Clamp(GetLoopSoundIntensity(id) + rate * deltaTime, 0, 1);
        SetLoopSoundIntensity(id, intensity);
        // A wanted sound may stand at 0 when it begins, so silence alone does not stop it.
        if (intensity <= 0 && !isWanted)
            StopLoopSound(id);
    }
}
