using System.Text;
using Silk.NET.OpenGL;

namespace Lumo.Platform.Graphics;

/// <summary>One compiled variant of the sprite shader. Its uniforms named like "_BurnValue" take the game's shader values.</summary>
internal sealed class SpriteProgram : IDisposable
{
    private readonly GL gl;
    private readonly uint handle;
    private readonly (int Name, int Location, bool IsFloat, Vector4 Default)[] values;
    private readonly int viewX, viewY, rect;

    public SpriteProgram(GL gl, string defines)
    {
        this.gl = gl;
        values = [];
        handle = gl.CreateProgram();
        // A lost card makes none, and all are compiled again when it is back.
        if (handle == 0)
            return;
        var vertex = Compile(ShaderType.VertexShader, defines + Source("sprite.vert"));
        var fragment = Compile(ShaderType.FragmentShader, defines + Source("sprite.frag").Replace("#include special", Source("special.glsl")));
        gl.AttachShader(handle, vertex);
        gl.AttachShader(handle, fragment);
        gl.LinkProgram(handle);
        gl.GetProgram(handle, ProgramPropertyARB.LinkStatus, out var linked);
        if (linked == 0)
            throw new GraphicsException($"Shader does not link: {gl.GetProgramInfoLog(handle)}");
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);

        gl.UseProgram(handle);
        gl.Uniform1(gl.GetUniformLocation(handle, "picture"), 0);
        viewX = gl.GetUniformLocation(handle, "viewX");
        viewY = gl.GetUniformLocation(handle, "viewY");
        rect = gl.GetUniformLocation(handle, "rect");
        values = ReadValues();
    }

    public void Use(in Matrix3x2 view)
    {
        gl.UseProgram(handle);
        gl.Uniform4(viewX, view.M11, view.M12, view.M31, view.M32);
        gl.Uniform4(viewY, view.M21, view.M22, 0, 0);
    }

    public void SetValues(ShaderValues own, ShaderValues global, Vector4 place)
    {
        gl.Uniform4(rect, place.X, place.Y, place.Z, place.W);
        foreach (var (name, location, isFloat, standard) in values)
        {
            if (!own.TryGet(name, out var v) && !global.TryGet(name, out v))
                v = standard;
            if (isFloat)
                gl.Uniform1(location, v.X);
            else
                gl.Uniform4(location, v.X, v.Y, v.Z, v.W);
        }
    }

    public void Dispose() => gl.DeleteProgram(handle);

    private (int, int, bool, Vector4)[] ReadValues()
    {
        var found = new List<(int, int, bool, Vector4)>();
        gl.GetProgram(handle, ProgramPropertyARB.ActiveUniforms, out var count);
        Span<float> standard = stackalloc float[4];
        for (uint i = 0; i < count; i++)
        {
            var name = gl.GetActiveUniform(handle, i, out _, out var type);
            if (!name.StartsWith('_'))
                continue;
            var location = gl.GetUniformLocation(handle, name);
            standard.Clear();
            gl.GetUniform(handle, location, standard);
            found.Add((ShaderName.Of(name), location, type == UniformType.Float, new(standard[0], standard[1], standard[2], standard[3])));
        }
        return [.. found];
    }

    private uint Compile(ShaderType type, string source)
    {
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, "#version 330 core\n" + source);
        gl.CompileShader(shader);
        gl.GetShader(shader, ShaderParameterName.CompileStatus, out var compiled);
        return compiled != 0 ? shader : throw new GraphicsException($"{type} does not compile: {gl.GetShaderInfoLog(shader)}");
    }

    private static string Source(string name)
    {
        using var stream = typeof(SpriteProgram).Assembly.GetManifestResourceStream("Lumo.Platform.Graphics." + name)!;
        using var reader = new StreamReader(stream, Encoding.UTF8);
        return reader.ReadToEnd();
    }
}
