/*
 * Supplies int arithmetic and neutral values for the inherited fold of integer modifiers.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Computes modified whole numbers; what overflows wraps around.</summary>
public class IntCalculator : IntegerModifierCalculator<int>
{
    public override int GetDefaultMultiple() => 1;
    /// <summary>
    /// In -1 all bits are set, so a mask that starts here keeps the value until an operand clears
    /// bits.
    /// </summary>
    public override int GetDefaultAndValue() => -1;
    public override int AddValue(int value1, int value2) => value1 + value2;
    public override int MultiplyValue(int value1, int value2) => value1 * value2;
    public override int OrValue(int value1, int value2) => value1 | value2;
    public override int XorValue(int value1, int value2) => value1 ^ value2;
    public override int AndValue(int value1, int value2) => value1 & value2;
    /// <summary>
    /// Counts are summed with a sign: left 3 and right 1 give 2, which ShiftValue then applies as
    /// one left shift.
    /// </summary>
    public override int LeftShiftBits(int bits, int offset) => bits + offset;
    public override int RightShiftBits(int bits, int offset) => bits - offset;
    public override int ReverseValue(int value) => ~value;

    // The shift operators take the count modulo 32 by themselves.
    public override int ShiftValue(int value1, int bits) => bits >= 0 ? value1 << bits : value1 >> -bits;
}
