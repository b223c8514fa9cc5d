namespace Tavrik.Game;

/// <summary>The positions of one side's cards, relative to the centre of the page.</summary>
/// <param name="Slots">The three pets on the board, and then the next card of the library.</param>
/// <param name="Casting">The place where a card is shown while its skill is cast.</param>
/// <param name="Preview">The centre of the row that shows the whole deck before a battle.</param>
/// <param name="PreviewWidth">The maximum width of this row.</param>
public sealed record PetPlaces(Vector2[] Slots, Vector2 Casting, Vector2 Preview, float PreviewWidth);

/// <summary>One side's pet cards and its store of energy balls.</summary>
public sealed partial class GamePetListComponent : VuzBehaviour
{
    /// <summary>The drawing order of the pets: in front of the stick, but behind everything that flies.</summary>
    public const int Order = 1;

    const float NextCardScale = 0.6f, PreviewScale = 0.85f, CardPitch = 108;

    // New cards come in from the right.
    static readonly Vector3 _outside = new(400, 0, 0);

    public GamePetListComponent() => PetListMain = new(this);

    public QuorlPetList PetListMain { get; }

    // Set later, because the board is created after its lists.
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }
    public QuorlBoard BoardMain => Board.BoardMain;
    public required PetPlaces Places { get; init; }

    public required EnergyBallComponent EnergyBall { get; init; }

    /// <summary>Creates a card. Its pet still has to be set up.</summary>
    public QuorlPet CreatePet() => new SceneObject("Pet", Object) { Position = GetPetPosition(0) }.Add(new GamePetComponent()).PetMain;

    /// <summary>Shows the pets in front of the darkness of a lesson, because it is about their food.</summary>
    public void SetHighlight(bool isOn) =>
        Object.FindAbove<Page>()!.Order = isOn ? PieceComponent.PieceHighlightRenderOrder : Order;

    public Vector3 GetCastPositon() => new(Places.Casting, 0);

    /// <summary>Moves a new card to the right of the first position, so that it slides in from there.</summary>
    public void MovePetToFillInPosition(QuorlPet pet) => pet.PetView.Object.Position = GetPetPosition(0) + _outside;

    /// <summary>Moves the cards on the board and the next card of the library to their positions.</summary>
    /// <param name="ignoreCasted">Whether cards that have been cast stay where they are.</param>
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

    /// <summary>Shows the whole deck in a row: the cards on the board, and then those of the library.</summary>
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

    /// <summary>Lets the cards slide in from the positions of the other side's cards.</summary>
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

    /// <param name="delay">The time before the card moves, in seconds. Null puts it there immediately.</param>
    static void Put(QuorlPet pet, Vector3 place, float scale, float? delay)
    {
        if (delay is { } seconds) pet.PetView.MoveToSlot(place, scale, seconds);
        else pet.PetView.PutInSlot(place, scale);
    }
}
