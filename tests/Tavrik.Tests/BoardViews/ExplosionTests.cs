/*
 * Checks that effects neither vanish too early nor stay too long. Both tests work on the shared
 * theatre and need it watched, so they switch that on first and off again in a finally block, even
 * if an assertion fails.
 */
using Stage;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

public class ExplosionTests
{
    /// <summary>When a projectile lands, its trail stays behind and fades.</summary>
    [Fact]
    public void ATrailFadesWhereItIs()
    {
        _ = new TextBoard("T C P");
        var theatre = TextBoard.Game.Theatre;
        theatre.IsWatched = true;
        try
        {
            var projectile = EffectHelper.CreateProjectile(TextBoard.Model, EffectActorKeys.BowSmall, false)!;
            theatre.Run(0.3);
            // The trail is looked up while it still belongs to the projectile. Single demands
            // exactly one emitter that is emitting.
            var trail = projectile.FindAll<Emitter>().Single(static emitter => emitter.Rate > 0);
            EffectHelper.Impact(projectile);
            projectile.Destroy();
            // The projectile is gone, but its particles are still there; three seconds later, the
            // emitter has to be gone as well.
            Assert.True(trail.Count > 0 && trail.Exists());
            theatre.Run(3);
            Assert.False(trail.Exists());
        }
        finally
        {
            theatre.IsWatched = false;
        }
    }

    /// <summary>If a drawing stayed, it would hide the next pieces in the bomb's cell.</summary>
    [Theory]
    [InlineData("Piece_Bomb")]
    [InlineData("Piece_BombGarbage")]
    public void ItsDrawingsDisappear(string bomb)
    {
        var theatre = TextBoard.Game.Theatre;
        theatre.IsWatched = true;
        try
        {
            TextBoard.Game.Start(TrialGame.Create("Level_1_05").CreateSetup(1));
            TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
            var board = TextBoard.Model;
            // The cell is emptied first, so that the bomb takes the place of the level's own
            // piece.
            board.LayerMain.GetPiece(3, 1)!.Destroy(board);
            board.LayerMain.CreatePiece(3, 1, bomb);
            Assert.True(board.PopPosition(3, 1).Success);
            theatre.Run(5);

            Assert.Empty(theatre.FindAll<SkarnProjectileScript>());
        }
        finally
        {
            theatre.IsWatched = false;
        }
    }
}
