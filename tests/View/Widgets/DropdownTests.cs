using Lumo.Platform.Widgets;

namespace Lumo.View.Tests.Widgets;

[Collection(nameof(GameContent))]
public sealed class DropdownTests(GameContent content)
{
    [Fact]
    public void Its_bar_scrolls_a_long_list_and_is_in_nobodys_way_in_a_short_one()
    {
        var dropdown = content.Show<Dropdown>("ui/dropdown");
        Open(20);
        Drag("list/bar", new(0.5f, 0.9f), new(0.5f, 0.5f));
        Assert.True(dropdown.It.IsOpen);
        Assert.True(dropdown.Root.GetInChildren<ScrollView>()!.Offset.Y > 100);

        Open(3);
        Drag("list/view/items", new(0.98f, 0.1f), new(0.98f, 0.1f));
        Assert.Equal((2, false), (dropdown.It.Value, dropdown.It.IsOpen));

        void Open(int count)
        {
            dropdown.It.Options = [.. Enumerable.Range(1, count).Select(static i => $"{i}")];
            dropdown.Click(dropdown.Root);
            dropdown.Step();
        }

        void Drag(string path, Vector2 from, Vector2 to)
        {
            var box = dropdown.Root.Find(path)!.Get<Box>()!;
            dropdown.Drag(0, Pixel(from), Pixel(to));

            Vector2 Pixel(Vector2 share) =>
                box.Canvas!.EventCamera!.WorldToScreenPoint(new(box.SceneArea.Position + Vector2.Scale(share, box.SceneArea.Size), 0));
        }
    }
}
