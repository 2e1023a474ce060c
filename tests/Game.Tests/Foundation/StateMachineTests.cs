/*
 * Walks one state machine through permitted and refused transitions and checks the calls its
 * states receive and its history. RecordingState writes each call into a shared log. Expect
 * compares that log with the history and empties it; Refuse checks that a failed call changed
 * nothing. The steps build on each other, so moving one changes the state that those after it
 * start from.
 */
namespace Vitrail.Game.Tests;

public class StateMachineTests
{
    private sealed class RecordingState(string name, List<string> log) : State
    {
        public string Name => name;

        public void Execute(float dt, StateMachine stateMachine) => log.Add($"{name} runs {dt}");

        public void Enter(bool isGoingBack, string previousState) =>
            log.Add($"{name} {(isGoingBack ? "back" : "in")} from {previousState}");

        public void Exit() => log.Add($"{name} out");
    }

    private sealed class Hero : IHasSceneObject
    {
        public SceneObject? SceneObject { get; } = new("Hero");
    }

    [Fact]
    public void Transitions_follow_the_table_and_refused_ones_leave_the_state()
    {
        var log = new List<string>();
        var idle = new RecordingState("Idle", log);
        var machine = new StateMachine(idle, new Hero(), debug: true);
        // The log was not emptied after construction, so this covers the entry into the first
        // state wherever it happens. The first state has "Undefined" as its predecessor.
        Expect(() => machine.Update(0.5f), "Idle in from Undefined, Idle runs 0.5", "Idle, ");

        foreach (var name in new[] { "Idle", "Run", "Attack", "Hit" })
            machine.DefineState(name, name == "Idle" ? idle : new RecordingState(name, log));
        // All four states are defined by now, but Idle has no list of targets yet, which is an
        // error of its own kind.
        Refuse<KeyNotFoundException>(() => machine.ChangeStateWithHistory("Run"), "Transition table of state 'Idle' is not defined");
        machine.DefineTransition("Idle", ["Run"]);
        machine.DefineTransition("Run", ["Attack"]);
        var afterAttack = new List<string>();
        // The machine keeps this list itself, not a copy: targets added to it further down take
        // effect without another definition.
        machine.DefineTransition("Attack", afterAttack);

        // Changing to the current state does nothing and is not refused, though Idle is not among
        // its own targets.
        Expect(() => machine.ChangeStateWithHistory("Idle"), "", "Idle, ");
        Expect(() => machine.ChangeStateWithHistory("Run"), "Idle out, Run in from Idle", "Idle, Run, ");
        // Replacing swaps the top of the history, so Run is gone and going back will lead to Idle.
        Expect(() => machine.ReplaceCurrentStateBy("Attack"), "Run out, Attack in from Run", "Idle, Attack, ");
        Refuse<NotSupportedException>(
            () => machine.ChangeStateWithHistory("Hit"),
            "Illegal state transition from Attack to Hit in character: Hero"
        );
        // Unlike a change with history, replacing a state by itself needs an entry in the table.
        Refuse<NotSupportedException>(
            () => machine.ReplaceCurrentStateBy("Attack"),
            "Illegal state transition from Attack to Attack in character: Hero"
        );
        // Fly is not a permitted target either, but the message shows that the definition is
        // checked first.
        Refuse<NotSupportedException>(() => machine.ChangeStateWithHistory("Fly"), "State 'Fly' is not defined : Hero");
        afterAttack.AddRange(["Hit", "Attack"]);
        // Now permitted, the state is left and entered again, and the history keeps its length.
        Expect(() => machine.ReplaceCurrentStateBy("Attack"), "Attack out, Attack in from Attack", "Idle, Attack, ");
        Expect(() => machine.ChangeStateWithHistory("Hit"), "Attack out, Hit in from Attack", "Idle, Attack, Hit, ");
        // Going back asks no table: Hit has none, and Attack does not list Idle.
        Expect(machine.GoBackToPreviousState, "Hit out, Attack back from Hit", "Idle, Attack, ");
        Expect(machine.GoBackToPreviousState, "Attack out, Idle back from Attack", "Idle, ");
        // The first state cannot be left this way, so the history is never empty here.
        Refuse<NotSupportedException>(machine.GoBackToPreviousState, "There isn't any state left to go back");
        Refuse<NullReferenceException>(() => machine.DefineState("x", null!), "state is null");

        void Expect(Action act, string calls, string history)
        {
            act();
            Assert.Equal((calls, history), (string.Join(", ", log), machine.DumpStack()));
            log.Clear();
        }

        void Refuse<T>(Action act, string message)
            where T : Exception
        {
            // State and history are taken before the call for comparison. Assert.Throws wants
            // exactly T, not a subclass, and the empty log shows that no state was left or
            // entered.
            var (state, history) = (machine.CurrentStateName, machine.DumpStack());
            Assert.Equal(message, Assert.Throws<T>(act).Message);
            Assert.Equal((state, history), (machine.CurrentStateName, machine.DumpStack()));
            Assert.Empty(log);
        }
    }
}
