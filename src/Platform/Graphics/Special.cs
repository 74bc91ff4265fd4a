using System.Text;

namespace Lumo.Platform.Graphics;

/// <summary>The shader values that need a shader of their own, each a feature that is compiled in where it is set.</summary>
internal static class Special
{
    private static readonly (string Name, int Number, float Neutral)[] known =
    [
        ("_MainTex_ST", ShaderName.Of("_MainTex_ST"), float.NaN),
        ("_BurnValue", ShaderName.Of("_BurnValue"), 0),
        ("_CircleFill", ShaderName.Of("_CircleFill"), float.NaN),
        ("_FireTime", ShaderName.Of("_FireTime"), float.NaN),
        ("_WarpTime", ShaderName.Of("_WarpTime"), float.NaN),
        ("_CausticTime", ShaderName.Of("_CausticTime"), float.NaN),
        ("_Radius", ShaderName.Of("_Radius"), float.NaN),
        ("_Blur", ShaderName.Of("_Blur"), 0),
        ("_Brighten", ShaderName.Of("_Brighten"), 0),
    ];

    /// <summary>One bit for each feature that the values ask for; 0 when the common shader will do.</summary>
    public static int Features(ShaderValues values)
    {
        var bits = 0;
        for (var i = 0; i < known.Length; i++)
        {
            if (values.TryGet(known[i].Number, out var value) && value.X != known[i].Neutral)
                bits |= 1 << i;
        }
        return bits;
    }

    public static string Defines(int features)
    {
        var defines = new StringBuilder();
        for (var i = 0; i < known.Length; i++)
        {
            if ((features & 1 << i) != 0)
                defines.Append("#define HAS").Append(known[i].Name).Append('\n');
        }
        return defines.ToString();
    }
}
