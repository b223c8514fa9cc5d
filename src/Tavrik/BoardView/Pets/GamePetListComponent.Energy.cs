namespace Tavrik.Game;

// Moves energy to pets and into the store. It counts when it lands, and the board waits for it.
partial class GamePetListComponent
{
    const string FillEffect = "EffectActor.FillEnergy";
    const float FoodCurve = 3, BallCurve = 1.5f;

    BoardFlights? _flights;

    public bool IsUpdaterIdle => _flights?.IsAnyInTheAir != true;
    public bool IsUpdaterRunning => !IsUpdaterIdle;

    /// <summary>Prepares a new game. Energy that is still flying has no effect any more.</summary>
    public void Reset()
    {
        _flights = new(BoardMain);
        Board.CloseSkillTipsWindow();
        UpdateEnergyBall();
    }

    /// <summary>Moves energy to a pet.</summary>
    /// <param name="foodIndex">The number of the food to show, or 0 for an energy ball.</param>
    /// <returns>The energy that the pet gains, or 0 if it is already full.</returns>
    public int AniFillEnergy(Vector3 globalPosition, int count, int foodIndex, QuorlPet pet, float duration)
    {
        var gained = pet.IsEnergyMax ? 0 : count;
        pet.EnergyIncreasing++;
        Fly(globalPosition + PieceComponent.ShapeOffset, foodIndex, pet.PositionType, duration, FoodCurve, () =>
        {
            pet.EnergyIncreasing--;
            pet.IncreaseEnergy(count);
            if (pet.IsEnergyMax)
            {
                Rexes.DoControllerEvent.Invoke(PetListMain.EnergyFullEvent);
                pet.PetView.ScaleUpDownEffect();
            }
            else pet.PetView.EnergyFillEffect();
        });
        return gained;
    }

    /// <summary>Moves energy balls into the store.</summary>
    public void AniFillEnergyBall(Vector3 globalPosition, int count, float duration) =>
        Fly(globalPosition + PieceComponent.ShapeOffset, 0, OriginPositionTypes.EnergyBall, duration, BallCurve, () =>
        {
            PetListMain.IncreaseEnergyBall(count);
            EnergyBall.EnergyBallScaleUpDownEffect();
            Rexes.PlaySound.Invoke(Sounds.Game_EnergyBall);
        });

    /// <summary>Moves energy balls from the store to a pet, or to the place where cast cards are shown.</summary>
    public void AniFillEnergyBallToPet(QuorlPet pet, int count, bool toSkillFocusPosition, bool increaseEnergy, float duration)
    {
        var store = Board.GetOriginPosition(OriginPositionTypes.EnergyBall, Side, true);
        var goal = toSkillFocusPosition ? OriginPositionTypes.SkillFocus : pet.PositionType;
        for (var i = 0; i < count; i++)
            Fly(store, 0, goal, duration, BallCurve, () =>
            {
                if (increaseEnergy) pet.IncreaseEnergy(1);
                Rexes.PlaySound.Invoke(Sounds.Game_EnergyBall);
            });
        EnergyBall.UpdateValue(PetListMain.EnergyBall - count);
    }

    void Fly(Vector3 from, int picture, OriginPositionTypes goal, float duration, float curve, Action land)
    {
        var ball = EffectHelper.CreateImageEffect(BoardMain, Board.EffectTypes.PieceEnergyEffectType, 2, picture);
        ball.WorldPosition = from;
        var spark = EffectHelper.CreateProjectile(BoardMain, FillEffect, true);
        spark?.SetParent(ball);
        _flights!.Launch(ball, (landed, lost) =>
            EffectHelper.CurveMoveToOriginPosition(BoardMain, ball, goal, Side, 1, duration, curve, landed, lost), () =>
        {
            if (spark.Exists()) spark.SetParent(ball.Parent, true);
            EffectHelper.Impact(spark);
            ball.Destroy();
            land();
        });
    }
}
