using Lumo.Platform.Scenes;

namespace Lumo.Scenes;

/// <summary>Turns frames, however many there are, into ticks of the rules. A long frame slows the game down: it never hurries.</summary>
public sealed class GameUpdater : GameComponent
{
    private float timeModular;

    public int LogicTicksPerSeconds { get; set; } = Ticks.defaultTPS;

    /// <summary>The most ticks in a frame.</summary>
    public int MaxUpdateTimePerFrame { get; set; } = 1;

    /// <summary>What is played now.</summary>
    [Platform.Templates.NotAuthored]
    public IPlayedLevel? Level { get; set; }

    protected override void OnFrame(float deltaTime)
    {
        timeModular += deltaTime;
        var level = Level;
        var step = 1f / LogicTicksPerSeconds;
        if (timeModular > step)
        {
            var count = Math.Min((int)(timeModular / step), MaxUpdateTimePerFrame);
            for (var i = 0; i < count; i++)
            {
                if (level.Exists())
                    level.UpdateLogic();
                Main.UpdateManagerFixed();
            }
            timeModular %= step;
        }
        if (level.Exists())
            level.UpdateFrame(Math.Min(step * MaxUpdateTimePerFrame, deltaTime));
    }
}
