/*
 * Reads one talk document full of gaps and oddities and checks what becomes of each. Read turns
 * the text into a TalkMeta with "lumo" as the default namespace. Check holds the expectations that
 * must also survive writing the talk out and reading it again, so it is shared by both tests; what
 * only the first reading has to show is checked there.
 */
namespace Lumo.Tests.Talks;

public class TalkMetaTests
{
    private const string DOCUMENT = """
        <talks order="3">
          <nobody/>
          <group id="first" tags="a; b  other:c">
            <archive name="unused"/><archive name="The first" music="day"/>
            <section canAutoSkip="perhaps" onStart="fadein 2;;show  nana">
              <onSkip notForAutoSkip="True"/>
              <text>They meet &amp; part.</text>
              <characters><character id="nana" side="left"/><character/></characters>
              <sentences>
                <sentence speaker="nana" sounds="click;pop">
                  <onStart><script> wait 1; </script></onStart><text/><text>Hello.</text><text>&lt;Waves.&gt;</text>
                </sentence>
              </sentences>
            </section>
            <section canAutoSkip="false"/>
          </group>
        </talks>
        """;

    [Fact]
    public void A_talk_is_read_with_all_that_may_be_left_out()
    {
        var talk = Read(DOCUMENT);

        Check(talk);
        // An empty script between two semicolons keeps its place, and two spaces make an empty
        // argument.
        Assert.Equal(["fadein 2", "", "show  nana"], talk.groups[0].sections[0].startScripts!.Select(script => $"{script}"));
        Assert.Equal(["", "nana"], talk.groups[0].sections[0].startScripts![2].arguments);
    }

    /// <summary>What authors' tools write must mean the same again. The order among other groups is lost with those that were refused.</summary>
    [Fact]
    public void A_written_talk_reads_as_before() => Check(Read(Read(DOCUMENT).ToXmlDocument().ToString()));

    private static void Check(TalkMeta talk)
    {
        var group = Assert.Single(talk.groups);
        // The order comes from the root element, and of two archive elements the later one counts.
        Assert.Equal((3, "The first"), (group.documentOrder, group.archive.name));
        Assert.Equal("lumo:a lumo:b other:c", string.Join<NamespaceID>(' ', group.tags));
        var section = group.sections[0];
        // "perhaps" is no truth value, so canAutoSkip falls back to true; only a readable "false"
        // turns it off.
        Assert.Equal((true, true, false), (section.canAutoSkip, section.notUseSkipScriptsForAutoSkip, group.sections[1].canAutoSkip));
        Assert.Equal("They meet & part.", section.archiveText);
        // An onSkip element without scripts gives an empty list, a missing element gives null.
        Assert.Empty(section.skipScripts!);
        Assert.Null(section.autoSkipScripts);
        // The character without an id is dropped.
        Assert.Equal("left", Assert.Single(section.characters).side);
        var sentence = Assert.Single(section.sentences);
        // The empty text element adds no line.
        Assert.Equal("Hello.\n<Waves.>", sentence.text);
        Assert.Equal(2, sentence.sounds.Length);
        // Trimmed, and the closing semicolon starts no second script.
        Assert.Equal("wait 1", $"{Assert.Single(sentence.startScripts!)}");
        Assert.Null(sentence.clickScripts);
    }

    private static TalkMeta Read(string xml) => TalkMeta.FromXmlDocument(XMLHelper.ReadXmlDocument(xml), "lumo");
}
