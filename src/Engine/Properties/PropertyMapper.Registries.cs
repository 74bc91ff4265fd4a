using System.Diagnostics.CodeAnalysis;

namespace Lumo.Engine.Properties;

public static partial class PropertyMapper
{
    /// <summary>What has been numbered so far; it only grows.</summary>
    private sealed class Registries
    {
        private int _currentNamespaceNumber;
        private readonly NamespaceRegistry _emptyNamespace = new(0);
        private readonly Dictionary<string, NamespaceRegistry> _registeredNamespaces = [];
        private readonly Dictionary<string, IPropertyKey> _fullNameMap = [];
        private readonly Dictionary<string, string> _obsoleteNameMap = [];
        private readonly Dictionary<int, string> _reversedFullNameMap = [];

        public NamespaceRegistry GetOrRegisterNamespace(string? namespaceName)
        {
            if (string.IsNullOrEmpty(namespaceName))
                return _emptyNamespace;
            if (!_registeredNamespaces.TryGetValue(namespaceName, out var registry))
                _registeredNamespaces[namespaceName] = registry = new NamespaceRegistry(++_currentNamespaceNumber);
            return registry;
        }

        public void GetOrRegisterPropertyKey(string? namespaceName, string? propertyName, out int namespaceKey, out int propertyKey)
        {
            var registry = GetOrRegisterNamespace(namespaceName);
            namespaceKey = registry.Number;
            propertyKey = registry.GetOrRegisterPropertyKey(propertyName);
        }

        public void RegisterFullName(string fullName, IPropertyKey key)
        {
            _fullNameMap.Add(fullName, key);
            _reversedFullNameMap.Add(key.Key, fullName);
        }

        public void RegisterObsoleteName(string obsoleteName, string fullName) => _obsoleteNameMap.Add(obsoleteName, fullName);

        public bool TryGetKeyOfFullName(string name, [NotNullWhen(true)] out IPropertyKey? key) => _fullNameMap.TryGetValue(name, out key);

        public bool TryGetFullNameOfKey(IPropertyKey key, [NotNullWhen(true)] out string? name) =>
            _reversedFullNameMap.TryGetValue(key.Key, out name);

        public bool TryGetFullNameOfObsoleteName(string name, [NotNullWhen(true)] out string? fullName) =>
            _obsoleteNameMap.TryGetValue(name, out fullName);
    }

    /// <summary>The properties of one namespace.</summary>
    private sealed class NamespaceRegistry(int number)
    {
        private int _currentPropertyNumber;
        private readonly Dictionary<string, int> _registeredProperties = [];

        public int Number { get; } = number;

        public int GetOrRegisterPropertyKey(string? propertyName)
        {
            if (string.IsNullOrEmpty(propertyName))
                return 0;
            if (!_registeredProperties.TryGetValue(propertyName, out var property))
                _registeredProperties[propertyName] = property = ++_currentPropertyNumber;
            return property;
        }
    }
}
