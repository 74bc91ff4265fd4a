using System.Collections.Concurrent;
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Tests.Graphics;

/// <summary>One surface without a display, shared by all tests that draw. It stays on its own thread, as OpenGL wants.</summary>
internal static class Screen
{
    private static readonly BlockingCollection<Action<GraphicsDevice>> Work = [];

    static Screen()
    {
        new Thread(() =>
        {
            var device = new GraphicsDevice(SdlGraphicsContext.CreateOffscreen(64, 64));
            foreach (var work in Work.GetConsumingEnumerable())
                work(device);
        }) { IsBackground = true, Name = "Drawing" }.Start();
    }

    public static T Run<T>(Func<GraphicsDevice, T> work)
    {
        var done = new TaskCompletionSource<T>();
        Work.Add(device =>
        {
            try
            {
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
    public static Picture Draw(int width, int height, Action<GraphicsDevice, SpriteBatch> draw) => Run(device =>
    {
        using var target = device.CreateTarget(width, height);
        using var batch = new SpriteBatch(device);
        device.Target = target;
        device.Clear(Color.Black);
        batch.Begin(Pixels(width, height));
        draw(device, batch);
        batch.Flush();
        return target.Read();
    });

    public static Matrix3x2 Pixels(int width, int height) => Matrix3x2.CreateScale(2f / width, 2f / height) * Matrix3x2.CreateTranslation(-1, -1);
}
