namespace ExpressionEvaluator;

/// <summary>
/// Sums of products of factors, from left to right. Whatever follows the first whole expression is not read. There are no signs: a
/// negative number is 0 minus another.
/// </summary>
public sealed class Parser
{
    private Tokenizer tokenizer = new(string.Empty);
    private Token current;

    public Expr Parse(string text)
    {
        tokenizer = new Tokenizer(text);
        Advance();
        return ParseExpression();
    }

    private Expr ParseExpression() => ParseOperators(ParseTerm, TokenType.Plus, TokenType.Minus);
    private Expr ParseTerm() => ParseOperators(ParseFactor, TokenType.Mul, TokenType.Div);

    private Expr ParseOperators(Func<Expr> parseOperand, TokenType first, TokenType second)
    {
        var left = parseOperand();
        while (current.Type == first || current.Type == second)
        {
            var op = Advance().Type;
            left = new BinaryExpr(left, op, parseOperand());
        }
        return left;
    }

    private Expr ParseFactor()
    {
        var token = Advance();
        switch (token.Type)
        {
            case TokenType.Number:
                return new NumberExpr(token.Number);
            case TokenType.String:
                return new StringExpr(token.Text!);
            case TokenType.Identifier when current.Type == TokenType.LParen:
                Advance();
                return new FuncExpr(token.Text!, ParseArguments());
            case TokenType.Identifier:
                return new VarExpr(token.Text!);
            case TokenType.LParen:
                var inner = ParseExpression();
                Close();
                return inner;
            default:
                throw new FormatException("Unexpected token");
        }
    }

    private List<Expr> ParseArguments()
    {
        List<Expr> arguments = [];
        if (current.Type != TokenType.RParen)
        {
            arguments.Add(ParseExpression());
            while (current.Type == TokenType.Comma)
            {
                Advance();
                arguments.Add(ParseExpression());
            }
        }
        Close();
        return arguments;
    }

    private void Close()
    {
        if (current.Type != TokenType.RParen)
            throw new FormatException("Missing )");
        Advance();
    }

    /// <summary>Goes on to the next token and answers the one before.</summary>
    private Token Advance()
    {
        var token = current;
        current = tokenizer.Next();
        return token;
    }
}
