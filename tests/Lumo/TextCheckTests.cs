/*
 * Builds a small source tree with a translation file in a temporary folder and runs the text check
 * over it. FindMissing gets the root folder and reports texts from code and metas that lack a
 * translation in the context they are shown in. FindMistakes looks at the translations themselves.
 * Write lays out the files, which must all exist before the check is made.
 */
using Lumo.ContentCheck.Texts;

namespace Lumo.Tests;

public sealed class TextCheckTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Finds_what_has_no_translation_in_its_context()
    {
        Write("src/Logic/Strings.cs", """
            public static class Strings
            {
                public const string CONTEXT_ADVICE = "advice";
                public const string CONTEXT_STEP = "step.{0}";
                // 注释
                public const string RUN = "跑！\n快";
                public const string STAY = "别动";
                public const string YES = "是";
                public const string BYE = "再见";
            }
            """);
        // Covers a context with and without a translation, a log message, which needs none, a
        // context with a placeholder, and a lookup without context.
        Write("src/Logic/Use.cs", """
            public class Use
            {
                void A() => Show(Strings.CONTEXT_ADVICE, Strings.RUN);
                void B() => Show(Strings.CONTEXT_ADVICE, Strings.STAY);
                void C() => Log.LogError("坏了");
                void D() => Show("走", Strings.CONTEXT_STEP);
                void E() => Tell(Global.Localization.GetText(Strings.BYE));
            }
            """);
        // The literal reaches Show through a parameter. Both methods call theirs "text", so the
        // contexts of both are expected, joined by a bar, though only Say is called.
        Write("src/Logic/Chest.cs", """
            public class Chest
            {
                void A() => Say("炸弹");
                void Say(string text) => Show(Strings.CONTEXT_ADVICE, text);
                void Ask(string text) => Show(Strings.CONTEXT_STEP, text);
            }
            """);
        Write("content/metas/difficulties.xml", """<difficulties><difficulty id="easy" name="简单" /><difficulty id="hard" name="困难" /></difficulties>""");
        // A translation counts only in its own context: the bomb has one without context and is
        // still missing. "step.3" does serve for "step.{0}".
        Write("content/languages/en-US/all.po", """
            msgid "跑！\n快"
            msgstr "Run!\nFast"
            msgctxt "advice"
            msgid "别动"
            msgstr "Stay"
            msgctxt "advice"
            msgid "再见"
            msgstr "Bye"
            msgid "炸弹"
            msgstr "Bomb"
            msgctxt "step.3"
            msgid "走"
            msgstr "Walk"
            msgctxt "difficulty"
            msgid "困难"
            msgstr "Hard"
            msgid "简单"
            msgstr "Simple {0}"
            """);

        var check = new TextCheck(folder.File("content"));
        // Constants are reported at their declaration, not their use. YES is used nowhere and so
        // has a null context, while BYE, looked up without one, has an empty one. The expected \n
        // is a real line break, though the files hold a backslash and an n.
        Assert.Equal(
            [("简单", "difficulty", 1), ("炸弹", "advice|step.{0}", 3), ("跑！\n快", "advice", 6), ("是", null, 8), ("再见", "", 9)],
            check.FindMissing(folder.Path).Select(text => (text.Text, text.Context, text.Line)));
        // The translation "Simple {0}" has a placeholder that its source text lacks.
        Assert.Contains("{0}", Assert.Single(check.FindMistakes()).Message);
    }

    [Fact]
    public void Finds_a_plural_that_stands_for_one_too()
    {
        Write("content/languages/en-US/all.po", """
            msgid "还剩{0}轮"
            msgstr "{0} rounds to go"
            msgid "{0}轮"
            msgid_plural "{0}轮"
            msgstr[0] "{0} round"
            msgstr[1] "{0} rounds"
            msgid "{0}开了"
            msgstr "{0} is open"
            """);
        // The second entry shows that "rounds" has a singular, so the first, which has one form
        // for all numbers, would read "1 rounds to go".
        Assert.Contains("{0} rounds", Assert.Single(new TextCheck(folder.File("content")).FindMistakes()).Message);
    }

    private void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(folder.File(path))!);
        File.WriteAllText(folder.File(path), text);
    }
}
