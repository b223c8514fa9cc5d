namespace Tavrik.Game;

/// <summary>Where one side's cards stand, measured from the middle of the page.</summary>
/// <param name="Slots">The three pets on the board, then the next card of the library.</param>
/// <param name="Casting">Where a card is shown while it casts.</param>
/// <param name="Preview">The middle of the row in which the whole deck is shown before a battle.</param>
/// <param name="PreviewWidth">How long this row may be.</param>
public sealed record PetPlaces(Vector2[] Slots, Vector2 Casting, Vector2 Preview, float PreviewWidth);

/// <summary>One side's pet cards and its store of energy balls.</summary>
public sealed partial class GamePetListComponent : VuzBehaviour
{
    const float NextCardScale = 0.6f, PreviewScale = 0.85f, CardPitch = 108;

    // New cards come in from the right.
    static readonly Vector3 _outside = new(400, 0, 0);

    public GamePetListComponent() => PetListMain = new(this);

    public QuorlPetList PetListMain { get; }

    // The board is made last, with the lists in it.
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }
    public QuorlBoard BoardMain => Board.BoardMain;
    public required PetPlaces Places { get; init; }

    public required EnergyBallComponent EnergyBall { get; init; }

    /// <summary>A new card; its pet is set up next.</summary>
    public QuorlPet CreatePet() => new SceneObject("Pet", Object) { Position = GetPetPosition(0) }.Add(new GamePetComponent()).PetMain;

    /// <summary>Where a casting card is shown.</summary>
    public Vector3 GetCastPositon() => new(Places.Casting, 0);

    /// <summary>Puts a drawn card to the right of its place, so that it slides in.</summary>
    public void MovePetToFillInPosition(QuorlPet pet) => pet.PetView.Object.Position += _outside;

    /// <summary>Lays out the cards on the board and the next one of the library.</summary>
    /// <param name="ignoreCasted">Cards that have been cast stay where they are.</param>
    public void UpdatePetsPosition(bool tween, bool ignoreCasted)
    {
        if (!Theatre.IsWatched) return;
        for (var i = 0; i < PetListMain.InBoardPetCount; i++)
        {
            var pet = PetListMain.GetInBoardPetAt(i);
            if (!(ignoreCasted && pet.State == GamePetState.SkillCasted)) Put(pet, GetPetPosition(i), 1, tween ? i * 0.2f : null);
        }
        if (PetListMain.GetFirstInLibPet() is not { } next) return;
        var card = next.PetView;
        card.Object.ToBack();
        if (!card.Active)
        {
            card.Active = true;
            card.Object.Position = GetPetPosition(QuorlPet.NextCardIndex) + _outside;
            card.UpdateState();
        }
        Put(next, GetPetPosition(QuorlPet.NextCardIndex), NextCardScale, tween ? 0.6f : null);
    }

    public void UpdatePreviewPosition_InLibPets(bool tween)
    {
        if (!Theatre.IsWatched) return;
        for (var i = 0; i < PetListMain.InLibPetCount; i++)
        {
            var pet = PetListMain.GetInLibPetAt(i);
            pet.PetView.Active = true;
            Put(pet, GetPetPosition(i), 1, tween ? i * 0.2f : null);
        }
    }

    /// <summary>Shows the whole deck: the cards of the library beside those on the board.</summary>
    public void UpdatePreviewPosition(bool tween, float duration, float delay)
    {
        if (!Theatre.IsWatched) return;
        QuorlPet[] deck = [.. PetListMain.InBoardPets, .. PetListMain.InLibPets];
        var scale = MathF.Min(PreviewScale, Places.PreviewWidth / (deck.Length * CardPitch));
        for (var i = 0; i < deck.Length; i++)
        {
            deck[i].PetView.Object.ToFront();
            var place = Places.Preview + new Vector2((i - (deck.Length - 1) / 2f) * CardPitch * scale, 0);
            Put(deck[i], new(place, 0), scale, tween ? delay : null);
        }
    }

    /// <summary>The cards come from where the other side's stand.</summary>
    public void FadeInFromOtherList(GamePetListComponent otherList, Action? onComplete)
    {
        for (var i = 0; i < PetListMain.InBoardPetCount && Theatre.IsWatched; i++)
        {
            var card = PetListMain.GetInBoardPetAt(i).PetView;
            card.Object.WorldPosition = otherList.ToWorld(otherList.GetPetPosition(i));
            card.MoveToSlot(GetPetPosition(i), 1, i * 0.2f);
        }
        if (onComplete != null) this.After(1, onComplete);
    }

    public void ShowCardInfo(QuorlPet pet) => Handle(new CardInfoVo { Pet = pet.PetItem, State = CardUseState.Show });

    public void UpdateEnergyBall() => EnergyBall.UpdateValue(PetListMain.EnergyBall);
    public void SetEnergyBallUsePreview(QuorlPet pet) => EnergyBall.SetUsePreview(pet.EnergyRest, pet.PositionType, Side, false);
    public void CancelEnergyBallUsePreview() => EnergyBall.CancelUsePreview();

    Vector3 GetPetPosition(int index) => index < Places.Slots.Length ? new(Places.Slots[index], 0) : default;
    Vector3 ToWorld(Vector3 place) => new(Object.ToWorld(new(place.X, place.Y)), Object.WorldZ);

    /// <param name="delay">Before it moves; null puts it there at once.</param>
    static void Put(QuorlPet pet, Vector3 place, float scale, float? delay)
    {
        if (delay is { } seconds) pet.PetView.MoveToSlot(place, scale, seconds);
        else pet.PetView.PutInSlot(place, scale);
    }
}
