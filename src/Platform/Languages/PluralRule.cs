/*
 * Compiles a plural rule into a function from a number to the index of a form. Parse cuts the
 * expression out of the header, then ReadChoice, ReadOperation and ReadValue descend through it,
 * each returning a delegate built from those of its parts. They share position, which moves
 * forward only, so an instance serves a single parse. The finished function no longer reads the
 * text.
 */
using System.Globalization;

namespace Lumo.Platform.Languages;

/// <summary>Which of its forms a language uses for a number, in the notation of catalogues: "nplurals=2; plural=n != 1;".</summary>
public sealed class PluralRule
{
    // Rules come from players' files too. The longest of any language has about half of this.
    private const int MAX_LENGTH = 400;

    // What binds weakest stands first.
    private static readonly string[][] operators = [["||"], ["&&"], ["==", "!="], ["<=", ">=", "<", ">"], ["+", "-"], ["*", "/", "%"]];

    private readonly string text;
    private int position;

    private PluralRule(string text) => this.text = text;

    /// <summary>One form for 1, another for all else.</summary>
    public static Func<long, long> Default { get; } = static n => n == 1 ? 0 : 1;

    public static Func<long, long> Parse(string? header)
    {
        // The search starts after the first semicolon, or at the beginning when there is none. A
        // missing header or rule gives Default.
        var start = header?.IndexOf("plural=", header.IndexOf(';') + 1, StringComparison.Ordinal) ?? -1;
        if (start < 0)
            return Default;
        var expression = header![(start + "plural=".Length)..].Trim().TrimEnd(';');
        // The limit also bounds how deeply brackets can nest, and with them the recursion.
        if (expression.Length > MAX_LENGTH)
            throw new FormatException("A plural rule is too long.");
        var rule = new PluralRule(expression);
        var result = rule.ReadChoice();
        // Anything left over, as in "n 5", makes the rule invalid.
        return rule.position == expression.Length ? result : throw rule.Fail();
    }

    private Func<long, long> ReadChoice()
    {
        var condition = ReadOperation(0);
        if (!Take("?"))
            return condition;
        var yes = ReadChoice();
        if (!Take(":"))
            throw Fail();
        // Reading a whole choice here lets "a ? b : c ? d : e" chain to the right.
        var no = ReadChoice();
        return n => condition(n) != 0 ? yes(n) : no(n);
    }

    private Func<long, long> ReadOperation(int level)
    {
        if (level == operators.Length)
            return ReadValue();
        var left = ReadOperation(level + 1);
        // Find tries the signs in their listed order, so "<=" must stand before "<", which would
        // match its first character. Looping groups to the left: 10 - 4 - 3 is 3, not 9.
        while (Array.Find(operators[level], Take) is { } sign)
            left = Combine(sign, left, ReadOperation(level + 1));
        return left;
    }

    /// <summary>
    /// Comparisons and logic give 1 or 0. A divisor of 0 or -1 gives 0 instead of an exception, as
    /// long.MinValue / -1 overflows.
    /// </summary>
    private static Func<long, long> Combine(string sign, Func<long, long> a, Func<long, long> b) => sign switch
    {
        "||" => n => a(n) != 0 || b(n) != 0 ? 1 : 0,
        "&&" => n => a(n) != 0 && b(n) != 0 ? 1 : 0,
        "==" => n => a(n) == b(n) ? 1 : 0,
        "!=" => n => a(n) != b(n) ? 1 : 0,
        "<=" => n => a(n) <= b(n) ? 1 : 0,
        ">=" => n => a(n) >= b(n) ? 1 : 0,
        "<" => n => a(n) < b(n) ? 1 : 0,
        ">" => n => a(n) > b(n) ? 1 : 0,
        "+" => n => a(n) + b(n),
        "-" => n => a(n) - b(n),
        "*" => n => a(n) * b(n),
        "/" => n => b(n) is not (0 or -1) and var divisor ? a(n) / divisor : 0,
        _ => n => b(n) is not (0 or -1) and var divisor ? a(n) % divisor : 0,
    };

    private Func<long, long> ReadValue()
    {
        if (Take("!"))
        {
            // Only the next value is negated: "!n + 1" means (!n) + 1.
            var value = ReadValue();
            return n => value(n) == 0 ? 1 : 0;
        }
        if (Take("("))
        {
            var value = ReadChoice();
            return Take(")") ? value : throw Fail();
        }
        if (Take("n"))
            return static n => n;
        var start = position;
        while (position < text.Length && char.IsAsciiDigit(text[position]))
            position++;
        // Fails when no digit was found, and when the number does not fit a long.
        if (!long.TryParse(text.AsSpan(start, position - start), NumberStyles.None, CultureInfo.InvariantCulture, out var number))
            throw Fail();
        // An expression such as "n != 1 ;" keeps a space at its end once the semicolon is trimmed,
        // and Parse expects position to reach the very end.
        SkipSpace();
        return _ => number;
    }

    private bool Take(string sign)
    {
        SkipSpace();
        if (string.CompareOrdinal(text, position, sign, 0, sign.Length) != 0)
            return false;
        position += sign.Length;
        SkipSpace();
        return true;
    }

    private void SkipSpace()
    {
        while (position < text.Length && char.IsWhiteSpace(text[position]))
            position++;
    }

    private FormatException Fail() => new($"The plural rule \"{text}\" cannot be read at {position}.");
}
