using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using Lumo.Debugs;
using Lumo.Files;
using Lumo.Loader;
using Lumo.Managers;
using Lumo.Platform.Art;
using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Windows;

// Nobody knows the player's language yet.
const string ALREADY_OPEN = "Lumo 已经打开了。" + "\nLumo is already open.";
Log.Written += (type, message, exception) =>
    (type == LogType.Information ? Console.Out : Console.Error).WriteLine(exception?.ToString() ?? message);
if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.USAGE);
    return 2;
}

try
{
    // .NET takes checksums and chance from there, and ends the program without a word where it finds none.
    if (OperatingSystem.IsLinux() && !new[] { "libssl.so.3", "libssl.so.1.1" }.Any(static name => NativeLibrary.TryLoad(name, out _)))
        throw new IOException("Lumo needs OpenSSL (libssl.so.3), and this system has none.");
    var player = DataFolder.Find();
    using var hold = DataFolderHold.TryTake(player) ?? throw new IOException(ALREADY_OPEN);
    using var log = new LumoLogger(player);
    FileHelper.Picker = new SystemFilePicker();
    var content = ContentFolder.Find();
    var drawn = 0f;
    // The window takes long to open, and texts wait until all fonts of the system were looked through.
    _ = Task.Run(static () => SystemFonts.Title);
    var firstScene = Task.Run(() => LandingSceneController.CreateScene(content, () => drawn));
    var texts = LandingSceneController.ReadTexts(content);
    var memory = new WindowMemory(player);
    using var window = new GameWindow("Lumo", memory.Place, InputState.Current);
    // Whoever logs out has the game ended by the system, and may be in the middle of a battle.
    using var logout = PosixSignalRegistration.Create(PosixSignal.SIGTERM, static signal =>
    {
        signal.Cancel = true;
        GameWindow.Close();
    });
    var drawings = new ArtSource(Path.Combine(content, "art"));
    var art = ArtLibrary.LoadAsync(
        drawings, Sharpener.ScaleFor(window.Size.Y), ArtLibrary.DefaultCache, share => drawn = Math.Max(drawn, share), Sharpener.Scales[0]);
    using var device = new GraphicsDevice(window.Context);
    using var renderer = new SceneRenderer(device);
    using var sound = new AudioOutput(AudioMixer.Main);
    var loop = new GameLoop(new SceneTree(), InputState.Current);

    var landing = new LandingSceneController(content, player, drawings, art, texts, new GameProgram { Loop = loop, Window = window, Renderer = renderer });
    var first = firstScene.GetAwaiter().GetResult();
    loop.Tree.AddRoot(first);
    first.Add(landing);
    loop.FrameBegins += new Sharpener(art).Update;
    // Elsewhere the program's file has its own, and the system takes that.
    if (OperatingSystem.IsLinux())
    {
        var icon = new WindowIcon(window, drawings);
        loop.FrameBegins += (_, _) => icon.Update();
    }
    loop.FrameBegins += (_, seconds) =>
    {
        // Put aside, it is nowhere.
        if (!window.IsHidden)
            memory.Update(window.Place, seconds);
    };
    if (options.Steps.Count > 0)
        loop.Tree.AddRoot("hand").Add(new Hand(options.Steps, loop.Input, window.Size.Y, loop.Quit));
    try
    {
        loop.Run(window, renderer, sound);
        if (landing.Failure is { } failure)
            ExceptionDispatchInfo.Throw(failure);
    }
    catch (Exception exception)
    {
        // Whatever breaks the game, its log is to tell of it, and the battle to be there again.
        Log.LogException(exception);
        MainManager.Instance?.KeepProgress();
        throw;
    }
    if (options.Picture is { } path)
        loop.Photograph(renderer).SavePng(path);
    foreach (var scene in loop.Tree.Roots.ToArray())
        scene.DestroyNow();
    return 0;
}
catch (Exception e) when (e is DisplayException or GraphicsException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(e.Message);
    MessageWindow.Show("Lumo", e.Message);
    return 1;
}
