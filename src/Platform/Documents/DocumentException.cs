using System.Xml.Linq;

namespace Lumo.Platform.Documents;

/// <summary>A document that cannot be read for a mistake in it.</summary>
public sealed class DocumentException(Mistake mistake) : Exception(mistake.ToString())
{
    public DocumentException(XObject at, string problem) : this(new Mistake(at, problem))
    {
    }

    public DocumentException(string file, string problem, int line = 0) : this(new Mistake(file, line, string.Empty, problem))
    {
    }
}
