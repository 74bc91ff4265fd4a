using System.Runtime.InteropServices;
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Rendering;

/// <summary>Draws the particles of the <see cref="IParticleSource"/> on its object.</summary>
public sealed class ParticleRenderer : Renderer
{
    private IParticleSource? source;

    /// <summary>What the particles look like; without a picture they are plain squares. A particle of size 1 is a scene unit wide.</summary>
    public List<Sprite> Sprites { get; set; } = [];

    private IParticleSource? Source => source ??= Object.Get<IParticleSource>();

    // Their whole extent is not known; each is small, and those outside cost little.
    public override bool IsVisible(in Rect view) => Source is { Particles.Length: > 0 };

    public override void Draw(RenderContext context)
    {
        if (Source is not { } particles)
            return;
        var pictures = CollectionsMarshal.AsSpan(Sprites);
        var place = particles.IsLocal ? Object.WorldMatrix : Matrix3x2.Identity;
        var style = Style;
        foreach (ref readonly var particle in particles.Particles)
        {
            var sprite = pictures.Length == 0 ? context.Batch.White : pictures[(int)((uint)particle.Picture % (uint)pictures.Length)];
            style.Tint = particle.Color * Tint;
            var (sin, cos) = particle.Angle == 0 ? (0f, 1f) : MathF.SinCos(particle.Angle * (MathF.PI / 180));
            var own = new Matrix3x2(cos * particle.Size.X, sin * particle.Size.X, -sin * particle.Size.Y, cos * particle.Size.Y,
                particle.Position.X, particle.Position.Y);
            // The longer side of the picture takes the whole size.
            var size = sprite.Size / Math.Max(sprite.Size.X, sprite.Size.Y);
            context.Batch.Draw(sprite, own * place, style, new(size * -0.5f, size));
        }
    }
}
