namespace Lumo.Engine.Models;

/// <summary>The parameters with which a model is drawn.</summary>
public interface IShaderInterface
{
    void SetShaderInt(string name, int value);
    void SetShaderFloat(string name, float value);
    void SetShaderColor(string name, Color value);
    void SetShaderVector(string name, Vector4 value);
    void ApplyShaderProperties();
}
