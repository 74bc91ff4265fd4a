using Lumo.Levels.Parts;
using Lumo.Logic.Callbacks;
using Lumo.Managers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;

namespace Lumo.Bench.Sounds;

/// <summary>A stage under a careful player, heard through the game's own mixer at its usual volumes.</summary>
internal sealed class HeardBattle
{
    private const int SEED = 1;
    private const float FADE = 1;

    // Where the level's screen listens.
    private static readonly Vector3 ears = new(6.2f, 3.48f, -10);

    private readonly StageGame game;
    private readonly Action act;
    private readonly bool hasWarnings;
    private readonly EnemyCries cries = new();
    private readonly RandomGenerator rng = new(SEED);
    private readonly List<Warning> warnings = [];
    private readonly Dictionary<NamespaceID, float> loops = [];
    private NamespaceID? music;

    /// <param name="hasWarnings">Without them all else is heard as it would be with them.</param>
    public HeardBattle(NamespaceID stage, bool hasWarnings)
    {
        this.hasWarnings = hasWarnings;
        game = new StageGame(stage, SEED);
        act = Match.ChoosePlayer(game);
        game.Battle.Sounds.OnPlay += Play;
        // They come with large words on the level's screen.
        game.Level.AddTrigger(LogicLevelCallbacks.POST_HUGE_WAVE_APPROACH, (_, _) => Play(VanillaSoundID.hugeWave, null, 1, 1));
        game.Level.AddTrigger(LogicLevelCallbacks.POST_FINAL_WAVE, (_, _) => Play(VanillaSoundID.finalWave, null, 1, 1));
        music = game.Level.GetMusicID();
    }

    public LoudnessMeter Meter { get; } = new();
    public IReadOnlyList<Warning> Warnings => warnings;

    /// <summary>"won" or "lost", or nothing where it takes too long.</summary>
    public string End => game.IsWon ? "won" : game.IsLost ? "lost" : "";

    private static MainManager Main => MainManager.Instance;

    public void Run(TimeSpan longest)
    {
        var tree = Main.Object.Tree!;
        var ear = tree.AddRoot("ears");
        ear.Position = ears;
        ear.Add(new AudioListener());
        Main.MusicManager.Play(music);
        Main.MusicManager.SetTrackWeight(0);
        var tick = 1f / game.Level.TPS;
        var samples = new float[AudioClip.RATE / game.Level.TPS * 2];
        while (!game.IsOver && game.Level.GetLevelTime() * tick < longest.TotalSeconds)
        {
            act();
            game.Tick();
            cries.UpdateCries(game.Level, rng);
            FollowMusic();
            FollowLoops(tick);
            tree.Update(tick);
            AudioMixer.Main.Render(samples);
            Meter.Add(samples);
        }
        foreach (var loop in loops.Keys)
            Main.SoundManager.StopLoopSound(loop);
        Main.MusicManager.Stop();
        ear.DestroyNow();
        // What still rings is none of the next battle's business.
        for (var i = 0; i < game.Level.TPS * 20; i++)
        {
            tree.Update(tick);
            AudioMixer.Main.Render(samples);
        }
    }

    private void Play(NamespaceID id, Vector3? position, float pitch, float volume)
    {
        if (Main.SoundManager.Play(id, ToScene(position), pitch, position is null ? 0 : 1) is not { } source)
            return;
        source.Volume = volume;
        if (source.Priority > AudioMixer.WARNING)
            return;
        warnings.Add(new(id, (int)(Meter.Seconds * 10), source.Clip!, source.Pitch, volume));
        if (!hasWarnings)
            source.Volume = 0;
    }

    private void FollowMusic()
    {
        var wanted = game.Battle.Music;
        if (wanted.Playing is { } next && next != music)
            Main.MusicManager.Play(music = next);
        Main.MusicManager.SetVolume(wanted.GetMusicVolume());
        Main.MusicManager.SetTrackWeight(wanted.GetSubtrackWeight());
        AudioMixer.Main.IsMuffled = game.Level.IsMusicLowQuality();
    }

    // As the level's screen does it: each comes and goes gently, where the first is who wants it.
    private void FollowLoops(float seconds)
    {
        var wanted = game.Battle.Sounds.Loops.Where(loop => game.Level.FindEntityByID(loop.Entity)?.Exists() == true)
            .ToLookup(static loop => loop.Sound, static loop => loop.Entity);
        foreach (var sound in wanted)
        {
            if (loops.TryAdd(sound.Key, 0))
                Main.SoundManager.PlayLoopSound(sound.Key);
            Main.SoundManager.SetLoopSoundPosition(sound.Key, ToScene(game.Level.FindEntityByID(sound.First())!.Position));
        }
        foreach (var (id, intensity) in loops.ToArray())
        {
            var meta = Main.ResourceManager.GetSoundMeta(id);
            var now = Math.Clamp(intensity + seconds * (wanted.Contains(id) ? meta?.loopFadeInSpeed ?? FADE : -(meta?.loopFadeOutSpeed ?? FADE)), 0, 1);
            Main.SoundManager.SetLoopSoundIntensity(id, loops[id] = now);
            if (now > 0)
                continue;
            Main.SoundManager.StopLoopSound(id);
            loops.Remove(id);
        }
    }

    private static Vector3 ToScene(Vector3? position) => position is { } place ? Main.LevelManager.LawnToTransDistance(place) : Vector3.Zero;
}
