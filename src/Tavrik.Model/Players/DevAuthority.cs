namespace Tavrik.Model;

/// <summary>The rights of developer accounts.</summary>
[Record("ad36fc1a-b57c-431e-a022-224e4c4d06a7")]
public enum DevAuthority
{
    None, InfinityVitality, OpenAllLevels, OpenAllPets, ManyCardsAndMoney, PreEntry, ModifyCurrency, TestA,
}
