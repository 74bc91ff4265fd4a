using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Look;

/// <summary>A model on the lawn: large, as a player sees it on light and dark grass, and between its neighbours.</summary>
internal static class ModelSheet
{
    private const float Large = 4;

    public static Picture Draw(string[] arguments)
    {
        using var stage = new Stage(1440, 720, sharpness: 2);
        var lawn = stage.Tree.AddRoot("lawn");
        var eye = new SceneObject("camera", lawn) { LocalPosition = new(6, 3, -10) };
        eye.Add(new Camera { Background = new(0.114f, 0.502f, 0.455f) });
        for (var cell = 0; cell < 42; cell++)
        {
            if ((cell % 7 + cell / 7) % 2 == 0)
                Picture(stage, lawn, "garden/patch-light-1", new(6.4f + cell % 7 * 0.8f, 0.8f + cell / 7 * 0.8f, 1), 1, "Ground");
        }

        var name = "models/" + arguments[0];
        Put(stage, lawn, name, new(3, 0.6f, 0), Large);
        for (var i = 0; i < 5; i++)
            Put(stage, lawn, name, new(6.4f + i * 0.8f, 3.6f, 0), 1);
        Put(stage, lawn, "models/dispenser", new(6.4f, 1.2f, 0), 1);
        Put(stage, lawn, name, new(7.6f, 1.2f, 0), 1);
        Put(stage, lawn, "models/undead", new(8.8f, 1.2f, 0), 1);
        stage.Play(0.1f);
        return stage.Photograph();
    }

    private static void Put(Stage stage, SceneObject lawn, string name, Vector3 place, float size)
    {
        Picture(stage, lawn, "common/shadow", place, size, "Shadow");
        var model = stage.Create(name);
        model.SetParent(lawn, false);
        model.LocalPosition = place;
        model.LocalScale *= size;
    }

    private static void Picture(Stage stage, SceneObject lawn, string name, Vector3 place, float size, string layer) =>
        new SceneObject(name, lawn) { LocalPosition = place, LocalScale = new(size, size, 1) }
            .Add(new SpriteRenderer { Sprite = stage.Art.Get(name), SortingLayerName = layer });
}
