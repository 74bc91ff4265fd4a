/*
 * Gathers the shader values of one renderer and writes them to it in one go. The setters only put
 * a value into the waiting list; ApplyShaderProperties writes that list to the renderer and moves
 * it to the applied list. Saving reads only the applied list, so a value that was set but not yet
 * applied is not saved. Loading refills the applied list and writes it to the renderer at once.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;

namespace Lumo.View.Models.Elements;

/// <summary>The shader values of one renderer. Set ones wait until they are applied together.</summary>
public sealed class RendererElement : GraphicElement
{
    // Blocks are only filled and handed on, so that all renderers can share one.
    private static readonly ShaderValues propertyBlock = new();

    private readonly List<ElementValue> waiting = [];
    private readonly List<ElementValue> applied = [];
    private Renderer? _renderer;

    /// <summary>
    /// Looked up again when the remembered renderer no longer exists, so it can be null at one call
    /// and found at a later one.
    /// </summary>
    public Renderer? Renderer => _renderer.Exists() ? _renderer : _renderer = Object.Get<Renderer>();

    public void SetInt(string name, int value) => Set(waiting, new(name, ElementValueKind.Int, new(value, 0, 0, 0)));
    public void SetFloat(string name, float value) => Set(waiting, new(name, ElementValueKind.Float, new(value, 0, 0, 0)));
    public void SetColor(string name, Color value) => Set(waiting, new(name, ElementValueKind.Color, new(value.R, value.G, value.B, value.A)));
    public void SetVector(string name, Vector4 value) => Set(waiting, new(name, ElementValueKind.Vector, value));

    public void ApplyShaderProperties()
    {
        // Without a renderer the values stay in waiting for a later call.
        if (Renderer is not { } renderer)
            return;
        // The block is shared and may still hold another renderer's values. Reading this
        // renderer's own first replaces those and keeps what is set on it under other names.
        renderer.GetPropertyBlock(propertyBlock);
        foreach (var value in waiting)
        {
            Set(applied, value);
            propertyBlock.SetVector(value.Name, value.Value);
        }
        waiting.Clear();
        renderer.SetPropertyBlock(propertyBlock);
    }

    public override SerializableGraphicElement ToSerializable()
    {
        var saved = new SerializableRendererElement { floatProperties = [], intProperties = [], colorProperties = [], vectorProperties = [] };
        foreach (var (name, kind, value) in applied)
        {
            // Set keeps each pair of name and kind only once, so no name is added twice to the
            // same collection.
            switch (kind)
            {
                case ElementValueKind.Int: saved.intProperties.Add(name, (int)value.X); break;
                case ElementValueKind.Float: saved.floatProperties.Add(name, value.X); break;
                case ElementValueKind.Color: saved.colorProperties.Add(name, new(value.X, value.Y, value.Z, value.W)); break;
                case ElementValueKind.Vector: saved.vectorProperties.Add(name, value); break;
            }
        }
        return saved;
    }

    public override void LoadFromSerializable(SerializableGraphicElement saved)
    {
        if (saved is not SerializableRendererElement element)
            return;
        // Replaces what was applied, but leaves waiting alone: values set before loading still go
        // out with the next apply.
        applied.Clear();
        foreach (var (name, value) in element.intProperties ?? [])
            applied.Add(new(name, ElementValueKind.Int, new(value, 0, 0, 0)));
        foreach (var (name, value) in element.floatProperties ?? [])
            applied.Add(new(name, ElementValueKind.Float, new(value, 0, 0, 0)));
        foreach (var (name, value) in element.colorProperties ?? [])
            applied.Add(new(name, ElementValueKind.Color, new(value.R, value.G, value.B, value.A)));
        foreach (var (name, value) in element.vectorProperties ?? [])
            applied.Add(new(name, ElementValueKind.Vector, value));
        // Without a renderer nothing is shown, but the loaded values stay in applied and are saved
        // again.
        if (Renderer is not { } renderer)
            return;
        renderer.GetPropertyBlock(propertyBlock);
        foreach (var value in applied)
            propertyBlock.SetVector(value.Name, value.Value);
        renderer.SetPropertyBlock(propertyBlock);
    }

    // There are few values, and a list costs next to nothing for the many renderers of a crowd.
    private static void Set(List<ElementValue> values, in ElementValue value)
    {
        for (var i = 0; i < values.Count; i++)
        {
            // The same name under another kind is a separate entry: float "a" 1, then float "a"
            // 0.5, then int "a" 2 leaves two entries, 0.5 and 2.
            if (values[i].Name == value.Name && values[i].Kind == value.Kind)
            {
                values[i] = value;
                return;
            }
        }
        values.Add(value);
    }
}
