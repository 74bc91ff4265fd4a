using Lumo.Platform.Scenes;
using Lumo.View.Widgets;

namespace Lumo.View.Tests.Widgets;

public sealed class FaderTests
{
    private readonly SceneTree tree = new();
    private readonly FloatFader fader;
    private readonly List<string> heard = [];

    public FaderTests()
    {
        fader = tree.AddRoot("fader").Add<FloatFader>();
        fader.OnValueChanged += value => heard.Add($"{value:0.##}");
        fader.OnFadeFinished += value => heard.Add($"end {value:0.##}");
    }

    [Fact]
    public void Fade_TellsOfEachStepThenOfTheEnd()
    {
        fader.StartFade(2, 1);
        for (var i = 0; i < 3; i++)
            tree.Update(0.4f);
        Assert.Equal(["0.8", "1.6", "2", "end 2"], heard);
        Assert.False(fader.IsFading());
    }

    [Fact]
    public void Fade_OfNoLengthJumpsInTheNextFrame()
    {
        fader.StartFade(3, 0);
        Assert.Empty(heard);
        tree.Update(0.1f);
        Assert.Equal(["3", "end 3"], heard);
    }

    [Fact]
    public void End_MayBeginTheNextFade()
    {
        fader.OnFadeFinished += value =>
        {
            if (value == 1)
                fader.StartFade(0, 1);
        };
        fader.StartFade(1, 0.5f);
        tree.Update(0.5f);
        tree.Update(0.5f);
        Assert.Equal(0.5f, fader.Value);
    }

    [Fact]
    public void Stop_LeavesTheValueWhereItIs()
    {
        fader.StartFade(1, 1);
        tree.Update(0.5f);
        fader.StopFade();
        tree.Update(0.5f);
        Assert.Equal(["0.5"], heard);
    }
}
