namespace CustomBuilder;

[Obsolete("Use IBuilderStep instead.")]
[AttributeUsage(AttributeTargets.Method)]
public sealed class ExecuteBeforeBuildAttribute : Attribute;
