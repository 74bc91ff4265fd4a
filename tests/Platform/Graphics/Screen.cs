using System.Collections.Concurrent;
using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Windows;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Tests.Graphics;

/// <summary>One surface without a display, shared by all tests that draw. It stays on its own thread, as OpenGL wants.</summary>
internal static class Screen
{
    private static readonly BlockingCollection<Action> waiting = [];
    private static GraphicsDevice? device;

    static Screen() => new Thread(DrawAll) { IsBackground = true, Name = "Drawing" }.Start();

    public static T Run<T>(Func<GraphicsDevice, T> work)
    {
        var done = new TaskCompletionSource<T>();
        waiting.Add(() =>
        {
            try
            {
                device ??= new(SdlGraphicsContext.CreateOffscreen(64, 64));
                done.SetResult(work(device));
            }
            catch (Exception e)
            {
                done.SetException(e);
            }
        });
        return done.Task.GetAwaiter().GetResult();
    }

    /// <summary>Draws on a target of the given size, through a view whose units are pixels from the lower left.</summary>
    public static Picture Draw(int width, int height, Action<GraphicsDevice, SpriteBatch> draw) => Run(device => Draw(device, width, height, draw));

    public static Picture Draw(GraphicsDevice device, int width, int height, Action<GraphicsDevice, SpriteBatch> draw)
    {
        using var target = device.CreateTarget(width, height);
        using var batch = new SpriteBatch(device);
        device.Target = target;
        device.Clear(Color.Black);
        batch.Begin(Pixels(width, height));
        draw(device, batch);
        batch.Flush();
        return target.Read();
    }

    /// <summary>Opens a window of 800 x 600 for a while.</summary>
    public static unsafe void InWindow(InputState input, Action<GameWindow> act) => Run(_ =>
    {
        var (before, context) = ((nint)SDL_GL_GetCurrentWindow(), (nint)SDL_GL_GetCurrentContext());
        using (var window = new GameWindow("test", new(800, 600), input))
            act(window);
        return SDL_GL_MakeCurrent((SDL_Window*)before, (SDL_GLContextState*)context);
    });

    public static Matrix3x2 Pixels(int width, int height) => Matrix3x2.CreateScale(2f / width, 2f / height) * Matrix3x2.CreateTranslation(-1, -1);

    private static void DrawAll()
    {
        foreach (var work in waiting.GetConsumingEnumerable())
            work();
    }
}
