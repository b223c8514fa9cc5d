namespace Halvex.Collections;

/// <summary>A list of words that can all be searched for in a text at the same time.</summary>
public sealed class WordTree
{
    // The parent of all first characters.
    readonly WordTreeNode _root = new('\0');

    public void Add(string? code) => _root.Add(code);

    /// <summary>Whether the text contains one of the words. The search is case-sensitive.</summary>
    public bool Match(string? str)
    {
        for (var i = 0; i < str?.Length; i++)
            if (_root.MatchChildren(str, i)) return true;
        return false;
    }

    public WordTreeNode EnsureNode(char w) => _root.EnsureNode(w);
    public WordTreeNode? GetNode(char w) => _root.GetNode(w);
}

/// <summary>A character of one or several words that have the same beginning.</summary>
public sealed class WordTreeNode(char word)
{
    Dictionary<char, WordTreeNode>? _childNodes;
    bool _isTerminal;

    /// <summary>Adds the remaining characters of a word.</summary>
    public void Add(string? code)
    {
        if (string.IsNullOrEmpty(code)) return;
        var node = this;
        foreach (var c in code) node = node.EnsureNode(c);
        node._isTerminal = true;
    }

    /// <summary>Whether this character and the rest of a word match the text at the given position.</summary>
    public bool Match(string str, int index) => str[index] == word && (_isTerminal || MatchChildren(str, index + 1));

    public WordTreeNode EnsureNode(char w) => (_childNodes ??= []).GetValueOrCreate(w, () => new WordTreeNode(w))!;
    public WordTreeNode? GetNode(char w) => _childNodes?.GetValueOrDefault(w);

    internal bool MatchChildren(string str, int index) => index < str.Length && GetNode(str[index])?.Match(str, index) == true;
}
