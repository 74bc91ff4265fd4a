using Lumo.Platform.Windows;

namespace Lumo.Loader.Tests;

public sealed class WindowMemoryTests : IDisposable
{
    private readonly string player = Directory.CreateTempSubdirectory("lumo").FullName;

    public void Dispose() => Directory.Delete(player, true);

    [Fact]
    public void A_window_opens_as_it_was_when_the_game_was_ended_from_outside()
    {
        var memory = new WindowMemory(player);
        Keep(memory, new(1500, 800), 2);
        // The player is still pulling.
        Keep(memory, new(1600, 900), 0.5f);
        Assert.Equal(new(1500, 800), new WindowMemory(player).Place);

        Keep(memory, new(1920, 1080, IsFullScreen: true, Mode: new(1280, 720, 60)), 2);
        Assert.Equal(new(1500, 800, IsFullScreen: true, Mode: new(1280, 720, 60)), new WindowMemory(player).Place);
    }

    [Fact]
    public void A_damaged_memory_is_none()
    {
        File.WriteAllText(Path.Combine(player, "window.json"), """{"Width":15""");
        Assert.Equal(default(WindowPlace), new WindowMemory(player).Place);
    }

    private static void Keep(WindowMemory memory, WindowPlace place, float seconds)
    {
        for (var time = 0f; time <= seconds; time += 0.25f)
            memory.Update(place, 0.25f);
    }
}
