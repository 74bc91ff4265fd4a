using System.Reflection;
using Lumo.Platform.Loop;
using Lumo.Platform.Rendering;
using Lumo.Platform.Templates;
using Lumo.Platform.Windows;

namespace Lumo.Managers;

/// <summary>What the game runs in. Without a window or a screen it has less of it.</summary>
public sealed record GameProgram
{
    public GameLoop? Loop { get; init; }
    public GameWindow? Window { get; init; }

    /// <summary>Draws the screen, and between its frames whatever else needs a picture.</summary>
    public SceneRenderer? Renderer { get; init; }

    public GraphicsDevice? Device => Renderer?.Context.Device;

    /// <summary>The templates of scenes and pages, with all that they are made of.</summary>
    public ContentLibrary? Content { get; init; }

    /// <summary>Where the player's files lie, if not on the real disk.</summary>
    public Disk? Disk { get; init; }

    /// <summary>A published game is named by the commit that it was made of.</summary>
    public string Version { get; } = Assembly.GetEntryAssembly()!.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion;

    /// <summary>Ends the game as if the player closed its window.</summary>
    public void Quit() => Loop?.Input.Quit();
}
