namespace Lumo.View.Credits;

public record struct CreditsCategoryViewData(string name, string[] entries);
