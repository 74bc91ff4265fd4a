using Lumo.Loader;
using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Windows;

Log.Written += (type, message, exception) =>
    (type == LogType.Information ? Console.Out : Console.Error).WriteLine(exception?.ToString() ?? message);
if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

try
{
    var content = ContentFolder.Find();
    using var window = new GameWindow("Lumo", new(1280, 720), InputState.Current);
    using var device = new GraphicsDevice(window.Context);
    using var renderer = new SceneRenderer(device);
    using var sound = new AudioOutput(AudioMixer.Main);
    var loop = new GameLoop(new SceneTree(), InputState.Current);

    var opening = new Opening(content, window.Size.Y / 600f, device);
    opening.Ready += (art, sounds) => loop.Tree.AddRoot(Show.Create(content, art, sounds));
    loop.Tree.AddRoot("opening").Add(opening);
    if (options.Seconds is { } seconds)
        loop.Tree.AddRoot("end").Add(new Alarm(seconds, loop.Quit));
    loop.Run(window, renderer, sound);
    if (options.Picture is { } path)
        loop.Photograph(renderer).SavePng(path);
    return 0;
}
catch (Exception e) when (e is DisplayException or GraphicsException or IOException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
