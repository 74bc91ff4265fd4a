using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Lumo.Platform.Graphics;

/// <summary>
/// Collects four-cornered pieces of pictures and hands them to the graphics card in as few calls as it can. Corners go
/// round the piece; two of them may fall together to make a triangle.
/// </summary>
public sealed class SpriteBatch : IDisposable
{
    private const int MAX_QUADS = 16384;

    // So many plain sprites are worth a call of their own, rather than going through the longer shader.
    private const int WORTH_SPLITTING = 256;

    private readonly GraphicsDevice device;
    private readonly SpriteVertex[] vertices = new SpriteVertex[MAX_QUADS * 4];
    private readonly Dictionary<int, SpriteProgram> programs = [];

    private GL gl;
    private uint array, vertexBuffer, indexBuffer;
    private Matrix3x2 view = Matrix3x2.Identity;
    private Texture? texture;
    private ShaderValues? special;
    private int features;
    private Vector4 place;
    private int quads;
    private int plainRun;
    private bool hasEffects;

    public SpriteBatch(GraphicsDevice device)
    {
        this.device = device;
        Make();
        device.Renewed += Make;
    }

    public Sprite White => device.White;

    /// <summary>From the view's space to the pixels that are drawn on.</summary>
    public Matrix3x2 ToPixels { get; private set; } = Matrix3x2.Identity;

    /// <summary>The length of a pixel in the view's space.</summary>
    public float PixelSize { get; private set; } = 1;

    /// <summary>The light that lit pictures are drawn in; null for daylight.</summary>
    internal SceneLight? Light { get; private set; }

    /// <summary>Calls to the graphics card and sprites so far.</summary>
    public int DrawCalls { get; private set; }
    public int Sprites { get; private set; }

    /// <summary>Starts drawing through a view: from places in the scene to -1 to 1, left to right and bottom to top.</summary>
    public void Begin(in Matrix3x2 view, SceneLight? light = null)
    {
        Flush();
        // Targets keep their top row first, as pictures do.
        this.view = device.Target is null ? view : view * Matrix3x2.CreateScale(1, -1);
        Light = light;
        var half = device.Viewport.Size / 2;
        ToPixels = view * Matrix3x2.CreateScale(half.X, half.Y) * Matrix3x2.CreateTranslation(half.X, half.Y);
        PixelSize = 1 / Math.Max(1e-6f, new Vector2(ToPixels.M11, ToPixels.M21).Magnitude);
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
    }

    /// <summary>Room for the corners of so many pieces, four each. The style decides only which shader is needed; corners carry their own.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Span<SpriteVertex> Add(Texture texture, scoped in SpriteStyle style, int quads = 1)
    {
        if (texture != this.texture || special is not null || this.quads + quads > MAX_QUADS)
            Switch(texture);
        if (style.HasEffects != hasEffects)
            ChangeShader(style.HasEffects, quads);
        var corners = vertices.AsSpan(this.quads * 4, quads * 4);
        this.quads += quads;
        return corners;
    }

    /// <summary>Room for a piece with shader values of its own; rect is the whole picture's place in the texture.</summary>
    public Span<SpriteVertex> AddSpecial(Texture texture, scoped in SpriteStyle style, ShaderValues values, Vector4 rect, int quads = 1)
    {
        Flush();
        var corners = Add(texture, style, quads);
        (special, place, features) = (values, rect, Special.Features(values));
        return corners;
    }

    public void Flush()
    {
        if (quads == 0)
            return;
        Light?.Apply(vertices.AsSpan(0, quads * 4));
        var program = Program();
        program.Use(view);
        if (special is not null)
            program.SetValues(special, ShaderValues.Global, place);
        texture!.Bind();
        // A new store each time: the card may still be reading the last one.
        gl.BufferData<SpriteVertex>(BufferTargetARB.ArrayBuffer, vertices.AsSpan(0, quads * 4), BufferUsageARB.StreamDraw);
        unsafe
        {
            gl.DrawElements(PrimitiveType.Triangles, (uint)quads * 6, DrawElementsType.UnsignedShort, null);
        }
        DrawCalls++;
        Sprites += quads;
        (quads, plainRun, hasEffects, special) = (0, 0, false, null);
    }

    /// <summary>Begins or ends drawing the shape of a mask, or drawing inside or outside of masks.</summary>
    public void SetStencil(StencilMode mode)
    {
        if (mode == device.Stencil)
            return;
        Flush();
        device.Stencil = mode;
    }

    public void SetScissor(Rect? area)
    {
        Flush();
        device.SetScissor(area);
    }

    public void Dispose()
    {
        device.Renewed -= Make;
        foreach (var program in programs.Values)
            program.Dispose();
        gl.DeleteBuffer(vertexBuffer);
        gl.DeleteBuffer(indexBuffer);
        gl.DeleteVertexArray(array);
    }

    [MemberNotNull(nameof(gl))]
    private void Make()
    {
        gl = device.Gl;
        programs.Clear();
        array = gl.GenVertexArray();
        vertexBuffer = gl.GenBuffer();
        indexBuffer = gl.GenBuffer();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffer);
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, Indices(), BufferUsageARB.StaticDraw);
        Attribute(0, 2, VertexAttribPointerType.Float, false, 0);
        Attribute(1, 2, VertexAttribPointerType.UnsignedShort, true, 8);
        Attribute(2, 4, VertexAttribPointerType.UnsignedByte, true, 12);
        Attribute(3, 4, VertexAttribPointerType.Byte, true, 16);
        Attribute(4, 1, VertexAttribPointerType.Short, true, 20);
        Attribute(5, 2, VertexAttribPointerType.Byte, true, 22);
        Attribute(6, 3, VertexAttribPointerType.UnsignedByte, false, 24);
        Attribute(7, 4, VertexAttribPointerType.Byte, true, 28);
    }

    private void Switch(Texture next)
    {
        Flush();
        texture = next;
    }

    private void ChangeShader(bool effects, int count)
    {
        if (effects)
        {
            if (quads >= WORTH_SPLITTING)
                Flush();
            hasEffects = true;
            plainRun = 0;
        }
        else if ((plainRun += count) >= WORTH_SPLITTING)
            Flush();
    }

    private SpriteProgram Program()
    {
        var cutsMask = device.Stencil is StencilMode.Mark or StencilMode.Unmark;
        var key = (hasEffects ? 1 : 0) | (cutsMask ? 2 : 0) | (special is not null ? 4 | features << 3 : 0);
        if (programs.TryGetValue(key, out var program))
            return program;
        var defines = (hasEffects ? "#define COLOUR\n" : "") + (cutsMask ? "#define MASK\n" : "")
            + (special is not null ? "#define SPECIAL\n" + Special.Defines(features) : "");
        return programs[key] = new(gl, defines);
    }

    private unsafe void Attribute(uint index, int size, VertexAttribPointerType type, bool normalized, int offset)
    {
        gl.EnableVertexAttribArray(index);
        gl.VertexAttribPointer(index, size, type, normalized, SpriteVertex.SIZE, (void*)offset);
    }

    private static ushort[] Indices()
    {
        var indices = new ushort[MAX_QUADS * 6];
        for (var quad = 0; quad < MAX_QUADS; quad++)
        {
            var (i, first) = (quad * 6, quad * 4);
            (indices[i], indices[i + 1], indices[i + 2]) = ((ushort)first, (ushort)(first + 1), (ushort)(first + 2));
            (indices[i + 3], indices[i + 4], indices[i + 5]) = ((ushort)first, (ushort)(first + 2), (ushort)(first + 3));
        }
        return indices;
    }
}
