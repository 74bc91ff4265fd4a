namespace Lumo.Platform.Text;

/// <summary>What may be typed into a text field.</summary>
public enum TextContentType
{
    Standard,
    Autocorrected,
    IntegerNumber,
    DecimalNumber,
    Alphanumeric,
    Name,
    EmailAddress,
    /// <summary>Anything, shown as dots and never copied.</summary>
    Password,
    /// <summary>Digits, shown as dots and never copied.</summary>
    Pin,
    /// <summary>What the field's own filter lets through.</summary>
    Custom,
}
