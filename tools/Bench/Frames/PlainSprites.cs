using Lumo.Platform.Graphics;

namespace Lumo.Bench.Frames;

/// <summary>Bare sprites of one size all over a picture: the least that drawing costs on this machine.</summary>
internal sealed class PlainSprites(GraphicsDevice device, int size) : IDisposable
{
    private const int WIDTH = 1280, HEIGHT = 720;

    private readonly SpriteBatch batch = new(device);
    private readonly RenderTarget target = device.CreateTarget(WIDTH, HEIGHT);
    private readonly Texture texture = device.CreateTexture(512, 512, pages: 4);

    public void Draw(int count, SpriteStyle style)
    {
        var sprite = new Sprite("", texture, new(10, 10, size, size), new(0.5f, 0.5f));
        var (random, before) = (new Random(1), device.Target);
        device.Target = target;
        device.Clear(Color.Black);
        batch.Begin(Matrix3x2.CreateScale(2f / WIDTH, 2f / HEIGHT));
        for (var i = 0; i < count; i++)
        {
            style.Page = i & 3;
            batch.Draw(sprite, Matrix3x2.CreateScale(100) * Matrix3x2.CreateTranslation(random.Next(-600, 600), random.Next(-320, 320)), style);
        }
        batch.Flush();
        device.Finish();
        device.Target = before;
    }

    public void Dispose()
    {
        texture.Dispose();
        target.Dispose();
        batch.Dispose();
    }
}
