namespace Tavrik.Server;

// Starts and settles games of all modes. Each game is paid for when it starts, and settled only once.
partial class Player
{
    static readonly PacketFormatter _answerFormat = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson);

    /// <summary>Starts a game in place of any unfinished one. Returns its price in vitality.</summary>
    /// <param name="timeLimit">The time limit of a battle; null for all other games.</param>
    public int StartGame(GameModeEnum mode, string level, bool consumeDiamond, int index = 0, TimeSpan? timeLimit = null)
    {
        LoseRunningBattle();
        var vitality = mode == GameModeEnum.Level ? GetLevelVitality(level) : GetBattleVitiality();
        Pay(CurrencyTypes.Vitality, vitality, consumeDiamond, DiamondActionTypes.ConsumeVitality);
        Saved.Game = new() { Mode = mode, Level = level, Index = index, StartTime = Now, Player = GetSetup(mode, level) };
        UsePets(Saved.Game.Player.Cards);
        UpdatePlayingState(level, isLevelStarted: timeLimit == null, isBattleStarted: timeLimit != null, Now + timeLimit ?? default);
        return vitality;
    }

    void UsePets(List<PlayerPetItem> pets)
    {
        foreach (var key in pets.Select(static pet => pet.Pet))
        {
            // Some levels lend the player pets.
            if (GetPetItem(key) is not { } pet) continue;
            // The player gets to know the pet, even without looking at its window.
            if (pet.IsNew) UpdatePetItemIsNew(key, false);
            var used = Saved.UsedPets.Find(used => used.PetCard == key);
            if (used == null) Saved.UsedPets.Add(used = new() { PetCard = key });
            used.Count++;
        }
        Stats.CardUsedMost = [.. Saved.UsedPets.OrderByDescending(static used => used.Count).Take(MaxEquipPetSlot)
            .Select(static used => used.PetCard)];
    }

    PlayerBattleSetupInfo GetSetup(GameModeEnum mode, string level)
    {
        var setup = new PlayerBattleSetupInfo
        {
            PlayerId = PlayerId,
            PlayerName = PlayerName,
            CharacterLevel = Data.CharacterLevel,
            Rank = Data.BattleRank,
            Profession = GetAttackProfession(),
            Cards = [.. GetAttackPets()],
        };
        if (mode == GameModeEnum.Level) UseCardsOfLevel(setup, level);
        return ObjectType.Clone(setup)!;
    }

    /// <summary>Some levels replace the player's deck with their own.</summary>
    static void UseCardsOfLevel(PlayerBattleSetupInfo setup, string level)
    {
        if (DataStorage.GetObject<LevelPetSetupInfo>(level) is { MyCardOverride: true } own)
            (setup.Profession, setup.Cards) = (own.MyProfession, own.MyCards);
    }

    /// <summary>
    /// Settles the game that the player has started. If the client repeats the request because it has missed the reply,
    /// it gets the same reply again and no second reward.
    /// </summary>
    public T Settle<T>(GameModeEnum mode, FinishLevelInfo? info, int index, Func<FinishLevelInfo, T> settle) where T : class
    {
        if (info == null || Saved.Game is not { } game || (game.Mode, game.Level, game.Index) != (mode, info.LevelKey, index))
            throw new TavrikException(TavrikStatusCode.LevelNotStarted);
        if (!string.IsNullOrEmpty(game.Answer)) return DecodeReply<T>(game.Answer);

        UpdatePlayingState(game.Level, isLevelStarted: false, isBattleStarted: false, default);
        var answer = settle(info);
        game.Answer = EncodeReply(answer);
        return answer;
    }

    /// <summary>Returns the reply to the settlement of the last game, or null if that was another game or isn't settled.</summary>
    public T? GetSettlement<T>(string level) where T : class =>
        Saved.Game is { Answer.Length: > 0 } game && game.Level == level ? DecodeReply<object>(game.Answer) as T : null;

    /// <summary>The time since the game started, in seconds.</summary>
    public int GameDuration => int.CreateSaturating((Now - Saved.Game.StartTime).TotalSeconds);

    static string EncodeReply(object answer)
    {
        var buffer = new BinaryDataWriter();
        _answerFormat.Encode(buffer, answer);
        return Convert.ToBase64String(buffer.ToBytes());
    }

    static T DecodeReply<T>(string answer)
    {
        var bytes = Convert.FromBase64String(answer);
        _answerFormat.Decode(bytes, 0, bytes.Length, out _, out var message);
        return (T)message!;
    }
}
