using Lumo.Platform.Art;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Tests.Art;

public sealed class DrawingTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("art").FullName;

    public DrawingTests() => File.WriteAllText(Path.Combine(folder, "style.xml"), """
        <style>
          <outline least="2" most="2" growth="0" inner="2" shine="3" drop="0 0" />
          <light share="0 0" most="0 0" bar="0" />
          <colour name="ink" base="#000000" />
          <colour name="red" base="#FF0000" shade="#800000" />
          <colour name="ice" base="#0000FF" shade="#000080" />
          <colour name="lime" base="#00FF00" />
          <mood name="calm" />
          <mood name="shut" lid="1" />
          <eye name="machine" white="lime" under="lime" lid="red" pupil="0.2" look="0 0" />
        </style>
        """);

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void A_form_is_outlined_and_keeps_its_joint()
    {
        var drawn = Render("""<rect class="form red" x="10" y="-30" width="40" height="20" />""");
        // The outline of 2 reaches 1 beyond the shape (and a hair more), the joint lies outside the picture.
        Assert.Equal(new(-8, 32), drawn.Joint);
        Assert.Equal((44, 24), (drawn.Picture.Width, drawn.Picture.Height));
        Assert.Equal(Color.Red, drawn.Picture[20, 12]);
        Assert.Equal(Color.Black, drawn.Picture[2, 12]);
    }

    [Fact]
    public void A_drawing_can_be_a_copy_in_other_colours()
    {
        Write("first", """<rect class="form red" width="20" height="20" /><rect class="fill red-shade" x="5" y="5" width="10" height="10" />""");
        Write("second", "", "copy=\"first\" swap=\"red:ice\"");
        var picture = Drawing.Render(new(folder), "second", 1)[0].Picture;
        Assert.Equal(Color.Blue, picture[4, 4]);
        Assert.InRange(picture[12, 12].B, 0.49f, 0.51f);
    }

    [Fact]
    public void Moods_and_frames_make_sheets()
    {
        Write("eyes", """<circle class="eye" r="20" />""", "moods=\"calm shut\"");
        var eyes = Drawing.Render(new(folder), "eyes", 1);
        Assert.Equal([0, 1], eyes.Select(e => e.Index));
        Assert.Equal(Color.Green, eyes[0].Picture[20, 8]);
        Assert.Equal(Color.Red, eyes[1].Picture[20, 8]);

        Write("lamp", """<g class="frame"><circle class="fill red" r="5" /></g><g class="frame"><circle class="fill lime" r="9" /></g>""");
        Assert.Equal([10, 18], Drawing.Render(new(folder), "lamp", 1).Select(l => l.Picture.Width));
    }

    [Fact]
    public void Wear_marks_a_drawing_and_bites_pieces_out()
    {
        // Stretched from 10 to 20 units, and never beside the thing.
        File.WriteAllText(Path.Combine(folder, "marks.svg"), """
            <svg viewBox="0 0 10 10">
              <g><rect class="fill ice" x="-5" width="10" height="5" /></g>
              <g><rect class="bite" x="5" y="5" width="9" height="9" /></g>
            </svg>
            """);
        Write("wall", """<rect class="fill red" x="4" width="20" height="20" />""", "wear=\"marks\"");
        var stages = Drawing.Render(new(folder), "wall", 1);
        Assert.Equal([0, 1, 2], stages.Select(s => s.Index));
        Assert.All(stages, stage => Assert.Equal((20, 20, -4f), (stage.Picture.Width, stage.Picture.Height, stage.Joint.X)));
        Assert.Equal([Color.Red, Color.Blue, Color.Red], stages.Select(s => s.Picture[4, 4]));
        Assert.Equal([Color.Red, Color.Red, Color.Clear], stages.Select(s => s.Picture[16, 16]));
        Assert.Equal(Color.Black, stages[2].Picture[9, 16]);
    }

    [Theory]
    [InlineData("""<path class="form puce" d="M0 0H9V9Z" />""", "bad.svg:2: <path>: a form needs a colour")]
    [InlineData("""<path class="blob red" d="M0 0H9V9Z" />""", "nothing is called 'blob'")]
    [InlineData("""<path d="M0 0H9V9Z" />""", "a shape needs a class")]
    [InlineData("""<text class="fill red">A</text>""", "only path, circle, ellipse and rect")]
    [InlineData("""<use href="bad" />""", "too many drawings inside each other")]
    [InlineData("""<use href="gone" />""", "no drawing 'gone'")]
    [InlineData("""<path class="line" """, "bad.svg:3")]
    public void Faults_name_file_line_and_element(string content, string message)
    {
        Write("bad", content);
        Assert.Contains(message, Assert.Throws<DocumentException>(() => Drawing.Render(new(folder), "bad", 1)).Message);
    }

    [Fact]
    public void Every_drawing_of_the_game_can_be_drawn()
    {
        var top = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(top.FullName, "content")))
            top = top.Parent!;
        var art = new ArtSource(Path.Combine(top.FullName, "content/lumo/art"));
        Assert.All(art.Names(), name => Assert.NotEmpty(Drawing.Render(art, name, 0.25f)));
    }

    private DrawnPicture Render(string content)
    {
        Write("it", content);
        return Assert.Single(Drawing.Render(new(folder), "it", 1));
    }

    private void Write(string name, string content, string attributes = "") =>
        File.WriteAllText(Path.Combine(folder, name + ".svg"), $"<svg xmlns=\"http://www.w3.org/2000/svg\" {attributes}>\n{content}\n</svg>");
}
