/*
 * Hands out the numbers that property keys are made of and holds the maps between names and keys.
 * Register first gets a namespace number and a property number, builds the key from them, and then
 * files it under its full name. Obsolete names lead to a full name, not to a key, so resolving one
 * takes a second look-up. Numbers follow the order of first request, so registering in another
 * order gives other keys.
 */
using System.Diagnostics.CodeAnalysis;

namespace Lumo.Engine.Properties;

public static partial class PropertyMapper
{
    /// <summary>What has been numbered so far; it only grows.</summary>
    private sealed class Registries
    {
        private int currentNamespaceNumber;
        /// <summary>
        /// Number 0 leaves the upper bits of a key empty, so a property without a namespace has its
        /// own number as key, from 1 up.
        /// </summary>
        private readonly NamespaceRegistry emptyNamespace = new(0);
        private readonly Dictionary<string, NamespaceRegistry> registeredNamespaces = [];
        private readonly Dictionary<string, IPropertyKey> fullNameMap = [];
        private readonly Dictionary<string, string> obsoleteNameMap = [];
        private readonly Dictionary<int, string> reversedFullNameMap = [];

        public NamespaceRegistry GetOrRegisterNamespace(string? namespaceName)
        {
            if (string.IsNullOrEmpty(namespaceName))
                return emptyNamespace;
            if (!registeredNamespaces.TryGetValue(namespaceName, out var registry))
                registeredNamespaces[namespaceName] = registry = new NamespaceRegistry(++currentNamespaceNumber);
            return registry;
        }

        /// <summary>
        /// Register passes region and short name joined, so "entity/speed" and "level/speed" get
        /// separate numbers. PropertyKey packs the pair: namespace 1 and property 3 give (1
        /// &lt;&lt; 20) | 3 = 1048579.
        /// </summary>
        public void GetOrRegisterPropertyKey(string? namespaceName, string? propertyName, out int namespaceKey, out int propertyKey)
        {
            var registry = GetOrRegisterNamespace(namespaceName);
            namespaceKey = registry.Number;
            propertyKey = registry.GetOrRegisterPropertyKey(propertyName);
        }

        public void RegisterFullName(string fullName, IPropertyKey key)
        {
            // Add throws on a name or number already present, so callers look the name up first,
            // as Register does.
            fullNameMap.Add(fullName, key);
            reversedFullNameMap.Add(key.Key, fullName);
        }

        public void RegisterObsoleteName(string obsoleteName, string fullName) => obsoleteNameMap.Add(obsoleteName, fullName);

        public bool TryGetKeyOfFullName(string name, [NotNullWhen(true)] out IPropertyKey? key) => fullNameMap.TryGetValue(name, out key);

        public bool TryGetFullNameOfKey(IPropertyKey key, [NotNullWhen(true)] out string? name) =>
            reversedFullNameMap.TryGetValue(key.Key, out name);

        public bool TryGetFullNameOfObsoleteName(string name, [NotNullWhen(true)] out string? fullName) =>
            obsoleteNameMap.TryGetValue(name, out fullName);
    }

    /// <summary>The properties of one namespace.</summary>
    private sealed class NamespaceRegistry(int number)
    {
        /// <summary>
        /// Counts within one namespace, so each starts at 1 and only the namespace number keeps
        /// their keys apart.
        /// </summary>
        private int currentPropertyNumber;
        private readonly Dictionary<string, int> registeredProperties = [];

        public int Number { get; } = number;

        public int GetOrRegisterPropertyKey(string? propertyName)
        {
            // An empty name uses up no number; 0 is never given to a named property, since the
            // counter is raised before use.
            if (string.IsNullOrEmpty(propertyName))
                return 0;
            if (!registeredProperties.TryGetValue(propertyName, out var property))
                registeredProperties[propertyName] = property = ++currentPropertyNumber;
            return property;
        }
    }
}
